// Both functions run inside the page, so each must stand by itself.

declare global {
  interface Window {
    unanswered: Set<{ url: string }>;
  }
}

/** Notes the requests under way, but not the stream on which the database sends its changes. */
export function watchRequests() {
  const send = window.fetch;
  window.unanswered = new Set();
  window.fetch = (input, options) => {
    const answer = send(input, options);
    const request = { url: input instanceof Request ? input.url : String(input) };
    if (request.url.includes('TYPE=xmlhttp')) return answer;
    window.unanswered.add(request);
    return answer.finally(() => window.unanswered.delete(request));
  };
}

/** Lets the screen come to rest, then tells what it shows and what is wrong with it. */
export async function inspectScreen() {
  const HEADER_BOTTOM = 56;
  const TAB_BAR_TOP = window.innerHeight - 80;
  const RESTING_FRAMES = 4;
  const MOST_FRAMES = 120;
  const LOADERS = '[role=progressbar]:not([aria-valuenow]), [aria-busy=true]';
  const ROLES = ['button', 'link', 'tab', 'checkbox', 'radio', 'switch', 'slider', 'combobox'];
  const CONTROLS = `button, a[href], input, textarea, select, [tabindex="0"], ${ROLES.map((role) => `[role=${role}]`)}`;
  // "+ ₮ 1,200", "₮ 13мянга", "2,000–50,000₮"
  const SUM = /[+−-]?\s*(₮\s*-?\d[\d,.–]*\p{L}*|\d[\d,.–]*\s*₮)/gu;

  let resting = 0;
  for (let frame = 0, last = ''; resting < RESTING_FRAMES && frame < MOST_FRAMES; frame += 1) {
    await new Promise(requestAnimationFrame);
    const text = document.body.textContent;
    resting = text === last && window.unanswered.size === 0 ? resting + 1 : 0;
    last = text;
  }

  const shown = (selector: string) =>
    [...document.body.querySelectorAll<HTMLElement>(selector)].filter(
      (element) => element.checkVisibility() && element.getBoundingClientRect().width > 0,
    );

  const ownText = (element: Element) =>
    [...element.childNodes]
      .map((node) => (node instanceof Text ? node.data : ''))
      .join('')
      .trim();

  const nameOf = (control: HTMLElement) =>
    control.ariaLabel ||
    control.getAttribute('placeholder') ||
    control.innerText ||
    control.querySelector('[aria-label]')?.ariaLabel ||
    '';

  const valueOf = (control: HTMLElement) => ('value' in control ? String(control.value) : '');

  const precedes = (one: Element, other: Element) =>
    one.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING;

  /** Rows that scroll, or glide by themselves, are meant to be wider than the screen. */
  function movesSideways(element: Element | null): boolean {
    if (!element) return false;
    const scrolls = /auto|scroll/.test(getComputedStyle(element).overflowX);
    const glides = element.getAttribute('style')?.includes('translateX');
    return scrolls || glides || movesSideways(element.parentElement);
  }

  function sticksOut(element: Element) {
    const { left, right } = element.getBoundingClientRect();
    return (left < -1 || right > window.innerWidth + 1) && !movesSideways(element.parentElement);
  }

  function liesInBody(element: Element) {
    const { top, height } = element.getBoundingClientRect();
    return top + height / 2 > HEADER_BOTTOM && top < TAB_BAR_TOP;
  }

  /** Whether a line of the text starts with the dot that parts it from the line before. */
  function startsLineWithDot(label: Element) {
    const dot = document.createRange();
    const before = document.createRange();
    before.setStartBefore(label.closest('div') ?? label);
    return [...label.childNodes].some((node) =>
      [...(node.textContent ?? '').matchAll(/·/g)].some(({ index }) => {
        if (!(node instanceof Text)) return false;
        dot.setStart(node, index);
        dot.setEnd(node, index + 1);
        before.setEnd(node, index);
        const lineAbove = [...before.getClientRects()].at(-1)?.bottom ?? Infinity;
        return dot.getBoundingClientRect().top >= lineAbove - 1;
      }),
    );
  }

  const labels = shown('*').filter(ownText);
  const controls = shown(CONTROLS).filter((control) => !control.closest('[aria-hidden=true]'));
  const values = controls.map(valueOf);
  const texts = [...new Set([...labels.map(ownText), ...controls.map(nameOf), ...values])];

  const inFront = labels.filter((label) => !label.closest('[aria-hidden=true]'));
  const captions = inFront.filter((label) => /^[^₮]*\p{L}[^₮]*$/u.test(ownText(label)));

  /** The words nearest to a sum, which tell a balance of "₮ 0" from a fee of "₮ 0". */
  function captionOf(sum: Element, around = sum.parentElement): string {
    if (!around) return '';
    const near = captions.filter((caption) => around.contains(caption));
    const caption = near.findLast((other) => precedes(other, sum)) ?? near[0];
    // Its digits may be a countdown's or an age's.
    return caption ? ownText(caption).replace(/\d/g, '') : captionOf(sum, around.parentElement);
  }

  function sumsIn(label: HTMLElement) {
    // The currency sign may stand in a text of its own, beside the figure.
    const text = /\d/.test(ownText(label)) ? label.innerText : label.parentElement?.innerText;
    return (text?.match(SUM) ?? []).map((sum) => `${captionOf(label)}: ${sum.trim()}`);
  }

  const sums = [
    ...inFront.filter((label) => ownText(label).includes('₮')).flatMap(sumsIn),
    // A number in a field may be a price.
    ...controls
      .filter((control) => /^\d[\d,.]*$/.test(valueOf(control)))
      .map((field) => `${nameOf(field)}: ${valueOf(field)}`),
  ];

  const faults = [
    ...(resting < RESTING_FRAMES
      ? [`never comes to rest ${[...window.unanswered].map(({ url }) => url)}`]
      : []),
    ...(labels.some(liesInBody) ? [] : ['is blank']),
    ...(shown(LOADERS).length > 0 ? ['keeps loading'] : []),
    ...(document.documentElement.scrollWidth > window.innerWidth ? ['scrolls sideways'] : []),
    ...[...labels, ...controls].filter(sticksOut).map((wide) => `cuts off "${nameOf(wide)}"`),
    ...labels
      .filter(startsLineWithDot)
      .map((label) => `starts a line of "${ownText(label)}" with a dot`),
    ...controls
      .filter((control) => !/[\p{L}\p{N}]/u.test(nameOf(control)))
      .map((control) => `has a nameless control near "${control.parentElement?.innerText}"`),
    ...texts
      .filter((text) => /undefined|NaN|\[object \w+\]|Invalid Date|\bnull\b/.test(text))
      .map((text) => `shows "${text}"`),
  ];
  return { path: window.location.pathname, texts, sums, faults };
}
