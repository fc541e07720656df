import { once } from 'node:events';
import { createReadStream, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';

import * as v from 'valibot';

/** An empty page on the app's origin, from which its storage can be prepared. */
export const BLANK_PATH = '/__blank';

const CONTENT_TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
};

/** Serves a web export on a free port; a path that names no file is one of the app's routes. */
export async function serveApp(folder: string) {
  const server = createServer((request, response) => {
    const { pathname } = new URL(`http://localhost${request.url}`);
    if (pathname === BLANK_PATH) return void response.end('<!doctype html>');

    const named = join(folder, pathname);
    const isFile = statSync(named, { throwIfNoEntry: false })?.isFile();
    const file = isFile ? named : join(folder, 'index.html');
    response.setHeader('content-type', CONTENT_TYPES[extname(file)] ?? 'application/octet-stream');
    createReadStream(file).pipe(response);
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');

  return {
    origin: `http://localhost:${v.parse(v.object({ port: v.number() }), server.address()).port}`,
    stop() {
      server.close();
      server.closeAllConnections();
    },
  };
}
