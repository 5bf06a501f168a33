const {transformSync} = require('esbuild');

/** Journeys run on Node and hand functions to the browser as they stand, so only the types are taken out. */
module.exports = {
  process: (source, path) =>
    transformSync(source, {loader: 'ts', format: 'cjs', target: 'node20', sourcefile: path, sourcemap: 'inline'}),
};
