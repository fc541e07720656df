import { maxLinesOf } from './phone/layout';
import { wrap } from './phone/paragraph';
import { SCREEN } from './phone/screen';
import type { Fiber } from './phone/shadow-node';
import {
  ancestorsOf,
  isField,
  isText,
  nameOf,
  roleOf,
  scrollsDown,
  scrollsSideways,
  viewsIn,
  type View,
} from './phone/view';

/** Glyphs do not fill their line, so this much of it may be lost unseen. */
const TOLERANCE = 2;
const HEADER_BOTTOM = SCREEN.insets.top + 56;
const NAVIGATION_BAR_TOP = SCREEN.height - SCREEN.insets.bottom;
const TAB_BAR_TOP = NAVIGATION_BAR_TOP - 80;
const KEYBOARD_TOP = NAVIGATION_BAR_TOP - SCREEN.keyboardHeight;

/** Above the keyboard, a list or form must show at least a row or two. */
const LEAST_LIST_HEIGHT = 120;

const CONTROLS = /^(button|link|tab|checkbox|radio|switch|slider|adjustable|combobox)$/;
const AMOUNT = /^[~+−₮\d\s,.–-]+(кг|kg|оноо)?$/;
/** An address or a code may be longer than any line. */
const UNBREAKABLE = /@|\w\.\w|\w{24}/;
const PRIMITIVES =
  /^$|View$|^Text|Pressable|Animated|Virtualized|^(Tap|[HV]Stack|Card|Wrapper|FlatList)$/;

const bottomOf = ({ y, height }: View) => y + height;
const isControl = (view: View) => isField(view) || CONTROLS.test(roleOf(view) ?? '');
const isContent = (view: View) => isControl(view) || (isText(view) && nameOf(view).trim() !== '');
const isLoader = (view: View) =>
  roleOf(view) === 'progressbar' && Object(view.props.accessibilityValue).now === undefined;

function componentsOf(fiber: Fiber | null): string[] {
  if (!fiber) return [];
  const name = typeof fiber.type === 'function' ? Object(fiber.type).name : '';
  return [...(PRIMITIVES.test(name) ? [] : [name]), ...componentsOf(fiber.return)];
}

/** Names a view and the components that rendered it, so that it can be found in the code. */
function describe(view: View) {
  const components = componentsOf(view.fiber).slice(0, 3).join(' < ');
  return `"${nameOf(view).slice(0, 40)}" (${components})`;
}

function* textFaults(view: View) {
  const { paragraph, inner, props } = view;
  if (!paragraph || props.adjustsFontSizeToFit) return;
  if (isField(view)) {
    if (inner.height < paragraph.fontSize) yield 'is lower than its text';
    if (inner.width < paragraph.fontSize) yield 'has no room for its text';
    return;
  }

  const { height, truncated, brokenWords } = wrap(paragraph, inner.width, maxLinesOf(view));
  const lost = height - paragraph.padding - inner.height;
  const broken = brokenWords.find((word) => !UNBREAKABLE.test(word));
  if (lost > TOLERANCE) yield `is cut off by ${Math.round(lost)} dp`;
  if (broken) yield `breaks inside "${broken}" in ${Math.round(inner.width)} dp`;
  if (truncated && AMOUNT.test(paragraph.text)) yield 'loses digits to an ellipsis';
  else if (truncated && inner.width < 2 * paragraph.fontSize) yield 'is squeezed to nothing';
}

const AXES = [
  { start: 'x', size: 'width', scrolls: scrollsSideways, way: 'sideways' },
  { start: 'y', size: 'height', scrolls: scrollsDown, way: 'vertically' },
] as const;

/** A badge or a bleeding row is meant to reach past its parent, as long as that does not clip it. */
const reachesOut = ({ props }: View) =>
  props.position === 'absolute' ||
  Object.entries(props).some(([name, value]) => name.startsWith('margin') && Number(value) < 0);

const glides = ({ props }: View) => JSON.stringify(props.transform ?? []).includes('translate');
const clips = ({ props, parent }: View) => !parent || /hidden|scroll/.test(String(props.overflow));

function* overflowFaults(view: View) {
  const slack = TOLERANCE + (isText(view) ? (view.paragraph?.padding ?? 0) / 2 : 0);
  for (const { start, size, scrolls, way } of AXES) {
    let mayReachOut = reachesOut(view);
    for (const box of ancestorsOf(view)) {
      if (scrolls(box) || glides(box)) break;
      const excess = Math.max(
        box[start] - view[start],
        view[start] + view[size] - box[start] - box[size],
      );
      if (excess > slack && (!mayReachOut || clips(box))) {
        yield `sticks out ${way} by ${Math.round(excess)} dp`;
        break;
      }
      mayReachOut ||= reachesOut(box);
    }
  }
}

/** How high up the screen a view's bottom can be brought by scrolling. */
function highestBottomOf(view: View) {
  const travel = (list: View) => Math.max(0, (list.children[0]?.height ?? 0) - list.height);
  const lists = ancestorsOf(view).filter(scrollsDown);
  return lists.reduce((bottom, list) => bottom - travel(list), bottomOf(view));
}

/** A sheet's backdrop is a button that fills the window. */
const staysBelow = (line: number) => (view: View) =>
  view.height < SCREEN.height / 2 && highestBottomOf(view) > line + TOLERANCE;

const report = (views: View[], fault: string) => views.map((view) => `${describe(view)} ${fault}`);

function clippingOf(content: View[]) {
  return content.flatMap((view) =>
    [...textFaults(view), ...overflowFaults(view)].flatMap((fault) => report([view], fault)),
  );
}

/** What shows that a screen has not got its content. */
export function loadingFaults(views: View[]): string[] {
  const liesInBody = ({ y, height }: View) => y + height / 2 > HEADER_BOTTOM && y < TAB_BAR_TOP;
  return [
    ...(views.filter(isContent).some(liesInBody) ? [] : ['The page is blank']),
    ...report(views.filter(isLoader), 'keeps loading'),
  ];
}

/** The texts and controls that are clipped or out of reach. */
export function layoutFaults(views: View[]): string[] {
  const content = views.filter(isContent);
  return [
    ...clippingOf(content),
    ...report(content.filter(staysBelow(NAVIGATION_BAR_TOP)), 'lies under the navigation bar'),
  ];
}

/** What is wrong with a screen while the keyboard is raised. */
export function keyboardFaults(views: View[]): string[] {
  const fields = views.filter(isField);
  const isCramped = (list: View) =>
    viewsIn(list).some(isContent) &&
    list.height + TOLERANCE < Math.min(LEAST_LIST_HEIGHT, list.children[0]?.height ?? 0);

  return [
    ...clippingOf(fields),
    ...report(fields.filter(staysBelow(KEYBOARD_TOP)), 'lies under the keyboard'),
    ...views
      .filter((view) => scrollsDown(view) && isCramped(view))
      .flatMap((list) => report([list], `is left ${Math.round(list.height)} dp by the keyboard`)),
    ...report(
      views.filter((view) => roleOf(view) === 'navigation' && bottomOf(view) > KEYBOARD_TOP - 1),
      'rides on the keyboard',
    ),
  ];
}
