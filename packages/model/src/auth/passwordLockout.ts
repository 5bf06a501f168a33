/** How the server describes an account that is locked after too many wrong passwords. */
export interface PasswordLockoutData {
  type: 'password_lockout_data';
}

export const isPasswordLockoutData = (record: {type?: unknown}): record is PasswordLockoutData =>
  record.type === 'password_lockout_data';

export interface TimeLeft {
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** Nothing when the moment has come, or can't be read. */
export function calculateTimeLeft(until: Date | string | number): TimeLeft | undefined {
  const left = new Date(until).getTime() - Date.now();
  if (!(left > 0)) return undefined;
  return {
    days: Math.floor(left / DAY),
    hours: Math.floor((left % DAY) / HOUR),
    minutes: Math.floor((left % HOUR) / MINUTE),
    seconds: Math.floor((left % MINUTE) / SECOND),
  };
}
