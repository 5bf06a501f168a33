require('tsx/cjs');
const {settings} = require('../src/platform/settings.ts');

/** Web addresses that open the app: those that src/app/links.ts has a screen for. Phones take none but https. */
const addresses = [
  `${settings.apiBase}auth/callback`,
  `${settings.webAppRoot}login`,
  `${settings.webAppRoot}register`,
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
