import { getConfig } from 'expo/config';

// Loading the settings validates those that end up inside the app.
import { settings } from '../src/settings';

function requireSetting(name: string) {
  if (!process.env[name]) throw new Error(`The setting ${name} is missing. See .env.example.`);
}

/** Throws an error that names the first thing that this bundle may not be made without. */
export function checkRelease(projectRoot: string) {
  const onBuildService = Boolean(process.env.EAS_BUILD);
  if (settings.stage === 'test' && onBuildService) {
    throw new Error('The setting EXPO_PUBLIC_STAGE is "test", which faces the dev backend.');
  }
  if (settings.stage !== 'release') return;

  // A secret file exists only there. An update, which is bundled locally, does not need it.
  if (onBuildService) requireSetting('GOOGLE_SERVICES_JSON');

  if (process.env.OPERATOR_TEXTS_REVIEWED !== '1') {
    throw new Error(
      'The texts in src/dictionary/operator/ are drafts and samples. Once the operator has reviewed them, set OPERATOR_TEXTS_REVIEWED=1.',
    );
  }

  if (!getConfig(projectRoot, { skipPlugins: true }).exp.extra?.eas?.projectId) {
    throw new Error('The setting extra.eas.projectId is missing from app.json. Run `eas init`.');
  }
}
