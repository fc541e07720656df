const { createHash } = require('node:crypto');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's QR reader ships with the app instead of coming from a CDN.
config.resolver.assetExts.push('wasm');

// Nothing here animates with Reanimated, but the gesture handler loads it whenever it is installed
// (the router requires that it is). Left out, the bundle is a megabyte smaller and starts sooner.
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'react-native-reanimated'
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// Settings are written into the code as it is transformed. Keyed by them, the cache can never hand
// a test build's settings to a release.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha1').update(JSON.stringify(settings.sort())).digest('hex');

module.exports = config;
