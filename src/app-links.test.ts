import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import ts from 'typescript';

import { isRoleGroup, TAB_ROUTES, tabPath, tabRouteName } from '@/core/navigation/role-groups';
import { APP_ROUTES } from '@/testing/app-routes';
import { TABS_FOR_ROLE } from '@/widgets/tab-bar/role-bars';

/** Paths on other servers: the geocoder's, a simulated payment page's and a shared post's. */
const NOT_ROUTES = ['/search', '/reverse', '/mock/', '/share/'];

/** Stands for whatever a template fills in. */
const ANYTHING = '*';

function leadsToRoute(link: string): boolean {
  const segments = link.replace(/[?# ].*/, '').split('/');
  return APP_ROUTES.map((route) => route.split('/')).some(
    (route) =>
      route.length === segments.length &&
      route.every(
        (name, index) => name.startsWith('[') || [name, ANYTHING].includes(segments[index] ?? ''),
      ),
  );
}

function textOf(node: ts.Node): string {
  if (ts.isStringLiteralLike(node)) return node.text;
  if (!ts.isTemplateExpression(node)) return '';
  return [node.head, ...node.templateSpans.map(({ literal }) => literal)]
    .map(({ text }) => text)
    .join(ANYTHING);
}

function pathsIn(node: ts.Node): string[] {
  const found = /^\/[a-z*]/.test(textOf(node)) ? [textOf(node)] : [];
  ts.forEachChild(node, (child) => void found.push(...pathsIn(child)));
  return found;
}

test('every path that a tile, a row, a button or a notification names is a route', () => {
  const links = readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file) && !file.startsWith('testing'))
    .flatMap((file) => {
      const source = readFileSync(join(__dirname, file), 'utf8');
      const tree = ts.createSourceFile(file, source, ts.ScriptTarget.Latest);
      return pathsIn(tree).map((link) => ({ file, link }));
    })
    .filter(({ link }) => !NOT_ROUTES.includes(link));

  expect(links).toContainEqual(expect.objectContaining({ link: '/profile/notifications' }));
  expect(links.filter(({ link }) => !leadsToRoute(link))).toEqual([]);
});

test.each(Object.keys(TAB_ROUTES).filter(isRoleGroup))('every tab of "%s" is a route', (group) => {
  const tabs = TAB_ROUTES[group].map(tabRouteName);
  expect(tabs).toEqual(expect.arrayContaining(TABS_FOR_ROLE[group].map(({ route }) => route)));
  expect(APP_ROUTES).toEqual(expect.arrayContaining(tabs.map((tab) => tabPath(group, tab))));
});
