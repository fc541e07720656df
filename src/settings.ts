// The release check and the dev backend load this file too, so it imports nothing at run time.
import type { FirebaseOptions } from 'firebase/app';

// The bundler replaces only variables that are spelled out in full.
const ENVIRONMENT = {
  STAGE: process.env.EXPO_PUBLIC_STAGE,
  DEV_BACKEND_URL: process.env.EXPO_PUBLIC_DEV_BACKEND_URL,
  FIREBASE_API_KEY: process.env.EXPO_PUBLIC_FIREBASE_API_KEY,
  FIREBASE_PROJECT_ID: process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID,
  FIREBASE_APP_ID: process.env.EXPO_PUBLIC_FIREBASE_APP_ID,
  FUNCTIONS_REGION: process.env.EXPO_PUBLIC_FUNCTIONS_REGION,
  WEB_SITE_URL: process.env.EXPO_PUBLIC_WEB_SITE_URL,
  MEMBER_PAGE_URL: process.env.EXPO_PUBLIC_MEMBER_PAGE_URL,
  CHILD_EMAIL_DOMAIN: process.env.EXPO_PUBLIC_CHILD_EMAIL_DOMAIN,
  PAYMENT_PROVIDER_HOST: process.env.EXPO_PUBLIC_PAYMENT_PROVIDER_HOST,
  MEDIA_API_URL: process.env.EXPO_PUBLIC_MEDIA_API_URL,
  MEDIA_DELIVERY_HOST: process.env.EXPO_PUBLIC_MEDIA_DELIVERY_HOST,
  GEOCODER_URL: process.env.EXPO_PUBLIC_GEOCODER_URL,
  TILE_URL: process.env.EXPO_PUBLIC_TILE_URL,
  MAPS_URL: process.env.EXPO_PUBLIC_MAPS_URL,
  VIDEO_EMBED_URL: process.env.EXPO_PUBLIC_VIDEO_EMBED_URL,
  VIDEO_THUMBNAIL_URL: process.env.EXPO_PUBLIC_VIDEO_THUMBNAIL_URL,
  VIDEO_SHORT_LINK_HOST: process.env.EXPO_PUBLIC_VIDEO_SHORT_LINK_HOST,
  FACEBOOK_URL: process.env.EXPO_PUBLIC_FACEBOOK_URL,
  FACEBOOK_DOMAIN: process.env.EXPO_PUBLIC_FACEBOOK_DOMAIN,
  FACEBOOK_SHORT_DOMAIN: process.env.EXPO_PUBLIC_FACEBOOK_SHORT_DOMAIN,
  FACEBOOK_VIDEO_DOMAIN: process.env.EXPO_PUBLIC_FACEBOOK_VIDEO_DOMAIN,
  INSTAGRAM_URL: process.env.EXPO_PUBLIC_INSTAGRAM_URL,
  MESSENGER_URL: process.env.EXPO_PUBLIC_MESSENGER_URL,
  YOUTUBE_URL: process.env.EXPO_PUBLIC_YOUTUBE_URL,
};

type Name = keyof typeof ENVIRONMENT;
export type Environment = Partial<Record<Name, string>>;

/**
 * - `development`: a setting that is missing falls back to the dev backend.
 * - `test`: an optimised build that faces the dev backend, whatever else is set.
 * - `release`: every setting must be given, and none may point at a developer's machine.
 */
const STAGES = ['development', 'test', 'release'] as const;

const DEV_BACKEND_URL = 'http://127.0.0.1:8787';
const DEV_PROJECT_ID = 'demo-velmora';
const ADDRESS = /^(https?):\/\/([a-z0-9.-]+)(?::(\d+))?(?:\/[^\s?#]*)?$/i;
const HOST = /^[a-z0-9.-]+(:\d+)?$/;
const LOCAL_HOST = /^(localhost|127\.[\d.]+|0\.0\.0\.0|10\.0\.2\.2)(:\d+)?$|\.(localhost|test)$/i;

function refuse(name: Name, problem: string): never {
  throw new Error(`The setting EXPO_PUBLIC_${name} ${problem}. See .env.example.`);
}

function readStage(given: string | undefined, optimised: boolean) {
  if (!given) return optimised ? 'release' : 'development';
  const stage = STAGES.find((known) => known === given);
  if (!stage) refuse('STAGE', `must be one of ${STAGES.join(', ')}`);
  if (stage === 'development' && optimised) refuse('STAGE', 'is "development" in a release build');
  return stage;
}

function parseAddress(name: Name, address: string) {
  const [, scheme, host, port] = ADDRESS.exec(address) ?? [];
  if (!scheme || !host) refuse(name, 'must be an http(s) address');
  const secure = scheme.toLowerCase() === 'https';
  return {
    url: address.replace(/\/+$/, ''),
    secure,
    host,
    port: Number(port ?? (secure ? 443 : 80)),
  };
}

/** Validates the environment; throws an error that names the first faulty setting. */
export function readSettings(environment: Environment, optimised: boolean) {
  const stage = readStage(environment.STAGE, optimised);
  const release = stage === 'release';
  if (release && environment.DEV_BACKEND_URL)
    refuse('DEV_BACKEND_URL', 'is set in a release build');

  const given = stage === 'test' ? {} : environment;
  const hosted = release || Boolean(given.FIREBASE_PROJECT_ID);
  const dev = parseAddress('DEV_BACKEND_URL', environment.DEV_BACKEND_URL || DEV_BACKEND_URL);

  const text = (name: Name, fallback: string) =>
    given[name]?.trim() || (hosted ? refuse(name, 'is missing') : fallback);

  const refuseLocal = (name: Name, hostName: string) => {
    if (release && LOCAL_HOST.test(hostName)) refuse(name, 'points at the dev backend');
  };

  const address = (name: Name, fallback: string) => {
    const parsed = parseAddress(name, text(name, fallback));
    refuseLocal(name, parsed.host);
    if (release && !parsed.secure) refuse(name, 'must be an https address');
    return parsed.url;
  };

  const host = (name: Name, fallback: string) => {
    const value = text(name, fallback).toLowerCase();
    if (!HOST.test(value)) refuse(name, 'must be a host name without scheme or path');
    refuseLocal(name, value);
    return value;
  };

  const projectId = text('FIREBASE_PROJECT_ID', DEV_PROJECT_ID);
  if (release && projectId === DEV_PROJECT_ID) {
    refuse('FIREBASE_PROJECT_ID', 'points at the dev backend');
  }

  return {
    stage,
    /** Where the Firebase SDK is pointed in place of the hosted services; null when they serve. */
    devBackend: hosted ? null : { origin: dev.url, host: dev.host, port: dev.port },
    firebase: {
      projectId,
      apiKey: text('FIREBASE_API_KEY', 'dev'),
      appId: text('FIREBASE_APP_ID', 'dev'),
    } satisfies FirebaseOptions,
    functionsRegion: text('FUNCTIONS_REGION', 'asia-east1'),

    /** The platform's web site: probed while offline, and home of the household sign-up page. */
    webSiteUrl: address('WEB_SITE_URL', dev.url),
    memberPageUrl: address('MEMBER_PAGE_URL', 'https://velmora.test/member'),
    /** Domain of pupils' synthetic sign-in addresses; the server must use the same. */
    childEmailDomain: host('CHILD_EMAIL_DOMAIN', 'pupils.velmora.test'),
    /** Shown to people as the place where they pay. */
    paymentProviderHost: host('PAYMENT_PROVIDER_HOST', 'byl.mn'),

    mediaApiUrl: address('MEDIA_API_URL', dev.url),
    mediaDeliveryHost: host('MEDIA_DELIVERY_HOST', `${dev.host}:${dev.port}`),
    geocoderUrl: address('GEOCODER_URL', `${dev.url}/geocoder`),
    tileUrl: address('TILE_URL', dev.url),
    mapsUrl: address('MAPS_URL', 'https://www.google.com'),
    videoEmbedUrl: address('VIDEO_EMBED_URL', dev.url),
    videoThumbnailUrl: address('VIDEO_THUMBNAIL_URL', dev.url),
    videoShortLinkHost: host('VIDEO_SHORT_LINK_HOST', 'youtu.be'),

    /** By these the news editor tells a link to a Facebook post. */
    facebookDomains: [
      host('FACEBOOK_DOMAIN', 'facebook.com'),
      host('FACEBOOK_SHORT_DOMAIN', 'fb.com'),
      host('FACEBOOK_VIDEO_DOMAIN', 'fb.watch'),
    ],

    /** Origins of the social services; the organisation's page is a path on each. */
    social: {
      facebook: address('FACEBOOK_URL', 'https://www.facebook.com'),
      instagram: address('INSTAGRAM_URL', 'https://www.instagram.com'),
      messenger: address('MESSENGER_URL', 'https://m.me'),
      youtube: address('YOUTUBE_URL', 'https://www.youtube.com'),
    },
  };
}

/** Every outside address and key. Addresses never end in a slash. */
export const settings = readSettings(ENVIRONMENT, process.env.NODE_ENV === 'production');
