import { buildWebBundle } from './bundles';

export default function globalSetup() {
  process.env.E2E_BUNDLE = buildWebBundle();
}
