import { buildAndroidBundle, expoCli } from '../support/bundles';

export default function globalSetup() {
  const config = JSON.parse(expoCli(['config', '--type', 'public', '--json']));
  // A real build has the id of its EAS project, without which there is no push token.
  const extra = { ...config.extra, eas: { projectId: 'test' } };

  process.env.ANDROID_MANIFEST = JSON.stringify({ ...config, extra });
  process.env.ANDROID_BUNDLE = buildAndroidBundle();
}
