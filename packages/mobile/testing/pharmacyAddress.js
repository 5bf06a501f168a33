const {createServer} = require('node:http');

/**
 * Opens the address of this test file's pharmacy before any module of the app reads its settings. Who answers there
 * is decided by the tests that need it (testing/pharmacy.ts).
 */
module.exports = async () => {
  const server = createServer().unref();
  // Connections that wait for a next request would keep the test run open.
  server.on('connection', socket => socket.unref());
  await new Promise(resolve => server.listen(0, '127.0.0.1', resolve));
  const {port} = server.address();
  process.env.EXPO_PUBLIC_API_BASE = `http://127.0.0.1:${port}/v1/`;
  process.env.EXPO_PUBLIC_WEB_APP_ROOT = `http://127.0.0.1:${port}/`;
  globalThis.pharmacyServer = server;
};
