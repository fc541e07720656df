export const ctx = require.context('./app');
