const [, day, build] = /(\d+)(?:\.(\d+))?$/.exec(process.env.EXPO_PUBLIC_BUILD_NUMBER) ?? [];

/** Both stores want a whole number that rises with each upload: the day's second build, 20240305.2, is 2024030502. */
module.exports = Number(build ? day + build.padStart(2, '0') : (day ?? 1));
