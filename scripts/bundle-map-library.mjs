// Runs after every install. MapLibre ships as ES modules plus a worker file, but the map page is
// written by the app and loads nothing beside itself, so both are folded into one classic script.
// It travels as an asset: outside the bytecode, and not downloaded again with every update.
import { copyFile, mkdir, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { build } from 'esbuild';

const root = new URL('../', import.meta.url);
const dist = new URL('node_modules/maplibre-gl/dist/', root);
const output = new URL('assets/map/', root);

async function bundle(input) {
  const { outputFiles } = await build({
    ...input,
    absWorkingDir: fileURLToPath(dist),
    bundle: true,
    minify: true,
    format: 'iife',
    target: 'es2022',
    define: { 'import.meta.url': 'undefined' },
    write: false,
  });
  return outputFiles[0].text;
}

// Hermes stores a string at two bytes a character as soon as one character lies outside ASCII.
const asciiScript = (script) =>
  script.replace(/[\u0080-\uffff]/g, (c) => `\\u${c.charCodeAt(0).toString(16).padStart(4, '0')}`);

const worker = await bundle({ entryPoints: ['./maplibre-gl-worker.mjs'] });
const entry = `
  import { LngLatBounds, Map, Marker, setWorkerUrl } from './maplibre-gl.mjs';
  setWorkerUrl(URL.createObjectURL(new Blob([${JSON.stringify(worker)}], { type: 'text/javascript' })));
  window.maplibregl = { LngLatBounds, Map, Marker };
`;
const js = await bundle({ stdin: { contents: entry, resolveDir: '.' } });

await mkdir(output, { recursive: true });
await writeFile(new URL('script.generated.txt', output), asciiScript(js));
await copyFile(new URL('maplibre-gl.css', dist), new URL('styles.generated.txt', output));
