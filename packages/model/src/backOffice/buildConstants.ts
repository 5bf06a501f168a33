/** Which build of the code this is. Both are empty when it runs from its source. */
export const buildConstants = {
  /** The revision that was built: 40 hexadecimal digits. */
  sourceVersion: process.env.EXPO_PUBLIC_SOURCE_VERSION || '',
  /** "mobile-rn-2.4.0-release-20240328.2": the version, the day and the day's count. */
  buildNumber: process.env.EXPO_PUBLIC_BUILD_NUMBER || '',
};
