const appSources = `${__dirname}/packages/mobile`;

/** Gives tests the browser's twin of each platform module: they run without a phone. */
module.exports = (request, options) => {
  const isOwnModule = request.startsWith('.') && options.basedir.startsWith(appSources);
  if (!isOwnModule) return options.defaultResolver(request, options);
  const extensions = options.extensions.filter(extension => !/\.(ios|android|native)\./.test(`.${extension}.`));
  return options.defaultResolver(request, {...options, extensions});
};
