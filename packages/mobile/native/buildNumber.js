const [, day, build = ''] = /(\d+)(?:\.(\d+))?$/.exec(process.env.EXPO_PUBLIC_BUILD_NUMBER) ?? [];

/**
 * Both stores want a whole number that rises with each upload: the day's second build, 20240305.2, is 2024030502, and the
 * next day's first, 20240306, is 2024030600.
 */
module.exports = day ? Number(day + build.padStart(2, '0')) : 1;
