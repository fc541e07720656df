import { startServer } from '../../dev-backend/wire/server';
import { serveApp } from './app-server';
import { launchOptions } from './browser';
import { Camera } from './camera';

/** What one browser needs: a dev backend, the app and a camera, all of its own. */
export async function setUpStage(bundle: string) {
  const [backend, app] = await Promise.all([startServer(0), serveApp(bundle)]);
  const camera = new Camera();
  return {
    camera,
    appOrigin: app.origin,
    launchOptions: launchOptions(backend.port, camera.file),
    tearDown() {
      backend.stop();
      app.stop();
      camera.dispose();
    },
  };
}

export type Stage = Awaited<ReturnType<typeof setUpStage>>;
