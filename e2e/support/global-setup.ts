import { buildWebBundle } from './web-bundle';

export default function globalSetup() {
  process.env.E2E_BUNDLE = buildWebBundle();
}
