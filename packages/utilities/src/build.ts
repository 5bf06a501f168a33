export interface BuildNumber {
  raw: string;
  date: string;
  revision?: string;
}

/** The digits at the end of the text, such as "2024030501.3". */
export function parseBuildNumber(text: string): BuildNumber | undefined {
  const [raw, date = '', revision] = text.match(/(\d*)(?:\.)?(\d*)?$/) ?? [];
  return raw ? {raw, date, revision: revision || undefined} : undefined;
}

/** Absent when the app or server runs from its source. */
export function getBuildNumber(): BuildNumber | undefined {
  return parseBuildNumber(process.env.EXPO_PUBLIC_BUILD_NUMBER ?? '');
}

export function getBuildNumberString(): string {
  return getBuildNumber()?.raw ?? 'debug';
}

/** Compares as text: revision "10" comes before "9". */
export function compareBuildNumber(a: BuildNumber, b: BuildNumber): number {
  return compareText(a.date, b.date) || compareText(a.revision, b.revision);
}

function compareText(a?: string, b?: string): number {
  if (a === undefined || b === undefined || a === b) return 0;
  return a < b ? -1 : 1;
}
