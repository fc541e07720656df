const config = require('../../metro.config');

// The app's own bundler settings, with the floor's routes in place of `src/app`.
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) =>
  resolveRequest(context, name === 'expo-router/_ctx' ? `${__dirname}/routes.js` : name, platform);

module.exports = config;
