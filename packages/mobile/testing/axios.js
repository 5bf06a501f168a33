const axios = require('../../../node_modules/axios/dist/node/axios.cjs');

// Real requests, sent by fetch: Jest couldn't report a test that failed with an error of Node's older requests.
axios.defaults.adapter = 'fetch';

module.exports = axios;
