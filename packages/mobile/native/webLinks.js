require('tsx/cjs');
const {settings} = require('../src/platform/settings.ts');
const {linkPaths} = require('../src/app/linkPaths.ts');

const {MagicLinkHandler: signIn, ...others} = linkPaths;

/** Web addresses that open the app. Phones take none but https. */
const addresses = [
  `${settings.apiBase}auth/${signIn}`,
  ...Object.values(others).map(path => `${settings.webAppRoot}${path}`),
].map(address => new URL(address));
const secure = addresses.filter(({protocol}) => protocol === 'https:');

module.exports = {
  ios: [...new Set(secure.map(({host}) => `applinks:${host}`))],
  android: secure.map(({host, pathname}) => ({
    action: 'VIEW',
    autoVerify: true,
    category: ['BROWSABLE', 'DEFAULT'],
    data: {scheme: 'https', host, pathPrefix: pathname},
  })),
};
