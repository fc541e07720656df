/*
 * Guards the bilingual dictionary by reading the source itself. As the module loads, the
 * TypeScript parser walks the non-test sources below src, collects the arguments that end up
 * translated, and reduces them to the string literals they can yield. The first three tests filter
 * those two lists; the rest look at the tables alone, for repeated keys, singulars without a
 * plural, and hints whose English has lost a button's name or a zero. Offenders are mostly
 * gathered into a list compared with an empty one, so a failure prints them.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import ts from 'typescript';

import { EN } from '.';
import { LONG_TEXTS } from './long-texts';
import { STAFF_EN, STAFF_TABLES } from './staff';
import { TABLES } from './tables';

/** Texts that pass through `t` and are meant to read the same in both languages. */
const STAYS_MONGOLIAN = new Set<string>([
  'Татгалзсан шалтгаанаа бичнэ үү.',
  'Уншихад алдаа гарлаа. Доош татаж дахин оролдоно уу.',
]);

const ALL_EN = { ...EN, ...STAFF_EN };

const SOURCE_ROOT = join(__dirname, '..');

/** The value of a constant at the top of the same file. */
function constantNamed(name: ts.Identifier): ts.Node | undefined {
  // Only the file's own top-level statements are searched. An imported name yields undefined,
  // which `literalsOf` turns into an empty list.
  return name
    .getSourceFile()
    .statements.filter(ts.isVariableStatement)
    .flatMap(({ declarationList }) => declarationList.declarations)
    .find((declaration) => declaration.name.getText() === name.text)?.initializer;
}

/** The literals that an expression can evaluate to. */
function literalsOf(node: ts.Node | undefined): string[] {
  if (!node) return [];
  // This covers quoted strings and templates without substitutions. A template with `${}` falls
  // through to the empty list at the end.
  if (ts.isStringLiteralLike(node)) return [node.text];
  if (ts.isIdentifier(node)) return literalsOf(constantNamed(node));
  if (ts.isObjectLiteralExpression(node)) {
    const values = node.properties.filter(ts.isPropertyAssignment);
    return values.flatMap(({ initializer }) => literalsOf(initializer));
  }
  if (ts.isParenthesizedExpression(node)) return literalsOf(node.expression);
  // Both outcomes count, and nesting is followed: `a ? 'X' : b ? 'Y' : 'Z'` gives X, Y and Z.
  if (ts.isConditionalExpression(node)) return [node.whenTrue, node.whenFalse].flatMap(literalsOf);
  const isFallback = ts.isBinaryExpression(node) && /\?\?|\|\|/.test(node.operatorToken.getText());
  return isFallback ? literalsOf(node.right) : [];
}

/** Which argument is a failure's text, which is passed in Mongolian and translated when shown. */
const FAILURE_ARGUMENT = new Map([
  ['useAction', 1],
  ['failureMessage', 1],
  ['setError', 0],
  ['Error', 0],
]);

/** The same, among the options of the console's actions. */
const FAILURE_OPTIONS = ['failed', 'required'];

/** Every argument in a file that ends up translated. */
function translatedArguments(file: string) {
  const found: { file: string; argument: ts.Node; isFailure: boolean }[] = [];
  function visit(node: ts.Node) {
    if (ts.isCallExpression(node) || ts.isNewExpression(node)) {
      // Keeps what follows the last dot, so `form.setError` becomes `setError`. The `s` flag lets
      // the match cross line breaks in a chained call.
      const callee = node.expression.getText().replace(/.*\./s, '');
      const index = callee === 't' ? 0 : FAILURE_ARGUMENT.get(callee);
      // Compared with undefined because 0 is a valid index; `new Error` without parentheses has no
      // argument list at all.
      const argument = index === undefined ? undefined : node.arguments?.[index];
      if (argument) found.push({ file, argument, isFailure: FAILURE_ARGUMENT.has(callee) });
    } else if (ts.isPropertyAssignment(node) && FAILURE_OPTIONS.includes(node.name.getText())) {
      found.push({ file, argument: node.initializer, isFailure: true });
    }
    // Children are visited even after a match, so a `t()` inside another call's arguments is found
    // too.
    ts.forEachChild(node, visit);
  }
  const source = readFileSync(join(SOURCE_ROOT, file), 'utf8');
  // The last argument sets parent links, which `getText()` and `getSourceFile()` need.
  visit(ts.createSourceFile(file, source, ts.ScriptTarget.Latest, true));
  return found;
}

const ARGUMENTS = readdirSync(SOURCE_ROOT, { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
  .flatMap(translatedArguments);

const TRANSLATED = ARGUMENTS.flatMap(({ file, argument }) =>
  literalsOf(argument).map((text) => ({ file, text })),
);

test('a failure text is passed in Mongolian, without t()', () => {
  // A text that is put together can only be translated part by part.
  const early = ARGUMENTS.filter(
    ({ argument, isFailure }) =>
      isFailure && !ts.isTemplateExpression(argument) && /\bt\(/.test(argument.getText()),
  );
  expect(early.map(({ file, argument }) => `${file}: ${argument.getText()}`)).toEqual([]);
});

test("every literal that a screen translates has its English, a member's outside the staff's tables", () => {
  // Paths are relative to src. A member's screen that uses a text found only in the staff's tables
  // is therefore reported.
  const entriesFor = (file: string) => (/^(app\/)?admin\//.test(file) ? ALL_EN : EN);
  // Literals without a Cyrillic letter need no entry. `hasOwn` accepts an empty translation, which
  // is a valid value.
  const missing = TRANSLATED.filter(({ text }) => /\p{Script=Cyrillic}/u.test(text)).filter(
    ({ file, text }) => !Object.hasOwn(entriesFor(file), text) && !STAYS_MONGOLIAN.has(text),
  );
  expect(missing).toEqual([]);
});

test('no screen of a paying user translates "Төлбөр" itself, which would read "Payout"', () => {
  const files = TRANSLATED.filter(({ text }) => text === 'Төлбөр').map(({ file }) => file);
  expect(files.filter((file) => /^(features|widgets)/.test(file))).toEqual([]);
});

test('no key is given twice', () => {
  const tables = [...TABLES, ...STAFF_TABLES];
  // The Set lets long texts repeat among themselves, but not a key of a table.
  const keys = [...tables.flatMap(Object.keys), ...new Set(LONG_TEXTS.map(({ mn }) => mn))];
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
});

test.each([EN, STAFF_EN])('every singular is beside its plural (%#)', (entries) => {
  const singulars = Object.keys(entries).filter((key) => key.endsWith('#1'));
  // Cuts off "#1": "X#1" needs "X" in the same dictionary.
  expect(singulars.filter((key) => !Object.hasOwn(entries, key.slice(0, -2)))).toEqual([]);
});

test.each([
  [
    'Төлбөр хараахан баталгаажаагүй байна. Төлбөрөө хийсэн бол "Төлбөрөө шалгах" дарна уу.',
    'Төлбөрөө шалгах',
  ],
  ['«Хичээл нэмэх» дарж дугаартай хичээл үүсгээд видеогоо хуулна уу.', 'Хичээл нэмэх'],
])('"%s" names its button as the button reads, in plain text', (hint, button) => {
  expect(ALL_EN[hint]).toMatch(new RegExp(`["«]${ALL_EN[button]}["»]`));
});

test('a hint that allows zero says so', () => {
  const hints = Object.keys(ALL_EN).filter((key) => key.includes('0-ээс дээш.'));
  expect(hints.filter((key) => !ALL_EN[key]?.includes('0 or more.'))).toEqual([]);
});
