import ms, {type StringValue, type UnitAnyCase} from 'ms';

/** "90s" is 90000, and 90 in "s". Not-a-number when the text is no duration. */
export function parseDuration(text: string, unit: UnitAnyCase = 'ms'): number {
  return readMilliseconds(text) / ms(`1${unit}`);
}

export const mustParseDuration = parseDuration;

export function milliseconds(duration: number | string): number {
  return typeof duration === 'number' ? duration : mustParseDuration(duration);
}

/** From now; negative when the date is past. */
export function until(date: Date, unit: UnitAnyCase = 'ms'): number {
  return (date.getTime() - Date.now()) / ms(`1${unit}`);
}

/** The moment that many units after the start of 1970. */
export function unixDate(amount: number, unit: UnitAnyCase = 's'): Date {
  return new Date(Math.round(amount * ms(`1${unit}`)));
}

function readMilliseconds(text: string): number {
  try {
    return ms(text as StringValue) ?? Number.NaN;
  } catch {
    // The library throws for an empty or very long text, and answers nothing for any other that it can't read.
    return Number.NaN;
  }
}
