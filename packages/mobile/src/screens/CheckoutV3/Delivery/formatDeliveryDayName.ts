const shortWeekdays: Record<string, string> = {
  Monday: 'Mon',
  Tuesday: 'Tues',
  Wednesday: 'Wed',
  Thursday: 'Thurs',
  Friday: 'Fri',
  Saturday: 'Sat',
  Sunday: 'Sun',
};

/** "Wednesday, 5th June" is "Wed 5 June" where there is little room. */
export function formatDeliveryDayName(name: string): string {
  const [weekday, day = '', month] = name.replace(',', '').split(' ');
  const short = shortWeekdays[weekday];
  return short ? `${short} ${day.replace(/\D/g, '')} ${month}` : name;
}
