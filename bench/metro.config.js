const config = require('../metro.config');

// The app's own bundler settings, with a yardstick's routes in place of `src/app`.
const { resolveRequest } = config.resolver;
const routes = `${__dirname}/${process.env.YARDSTICK}/routes.js`;
config.resolver.resolveRequest = (context, name, platform) =>
  resolveRequest(context, name === 'expo-router/_ctx' ? routes : name, platform);

module.exports = config;
