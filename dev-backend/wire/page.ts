import { content } from './http';

const STYLE = `
body { margin: 0; min-height: 100vh; display: grid; place-items: center; background: #f3f5f4;
  font: 16px/1.4 system-ui, sans-serif; color: #1d2a24 }
main { width: min(320px, 78vw); padding: 24px; border-radius: 20px; background: #fff; text-align: center }
h1 { font-size: 18px } strong { font-size: 32px } small { display: block; margin-top: 16px; color: #6b7772 }
button { width: 100%; margin-top: 10px; padding: 14px; border: 0; border-radius: 12px; font: inherit }
button:first-of-type { background: #1f8a55; color: #fff; font-weight: 700 }`;

const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/** One of the few web pages that stand in for an outside service's. */
export function page(title: string, html = '') {
  return content(
    'text/html; charset=utf-8',
    `<!doctype html><html lang="mn"><meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title><link rel="icon" href="data:,"><style>${STYLE}</style>
<main><h1>${escapeHtml(title)}</h1>${html}<small>Velmora dev backend</small></main>`,
  );
}
