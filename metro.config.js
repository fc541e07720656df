const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');

const { getDefaultConfig } = require('expo/metro-config');

// Every bundle passes through here, so a faulty release stops here and not on a phone.
require('tsx/cjs/api').require('./scripts/release-check.ts', __filename).checkRelease(__dirname);

const config = getDefaultConfig(__dirname);

// The browser's QR reader ships with the app instead of coming from a CDN.
config.resolver.assetExts.push('wasm');

// The map library's script and stylesheet; see scripts/bundle-map-library.mjs.
config.resolver.assetExts.push('txt');

// Libraries import these for features that the app does not use, so they are bundled as empty
// modules. Before adding one, see "Leaving a package out" in bench/README.md.
const UNUSED = [
  // The gesture handler loads it whenever it is installed, and the router requires that it is.
  'react-native-reanimated',
  // The router's native tabs and toolbars.
  'expo-symbols',
  '@expo/ui/jetpack-compose',
  // Regular expressions in Firestore's pipelines. The app runs plain queries.
  're2js',
];
config.resolver.resolveRequest = (context, name, platform) =>
  UNUSED.includes(name) ? { type: 'empty' } : context.resolveRequest(context, name, platform);

// A module is evaluated when one of its names is first used, not when it is imported: a start runs
// neither the English dictionary nor the unused part of the kit. So a module that is needed only
// for its side effects must be imported bare (`import './module'`).
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Settings, and for the browser the app config, are written into the code as it is transformed.
// Keyed by them, the cache can never hand a test build's settings to a release.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
const appConfig = ['app.config.ts', 'app.json'].map((name) =>
  readFileSync(`${__dirname}/${name}`, 'utf8'),
);
config.cacheVersion = createHash('sha1')
  .update(JSON.stringify([settings.sort(), appConfig]))
  .digest('hex');

module.exports = config;
