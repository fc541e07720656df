import { EN } from '@/dictionary';
import { longTextsIn } from '@/dictionary/long-text';
import * as about from '@/dictionary/operator/about';
import * as policies from '@/dictionary/operator/policies';
import { FEEDBACK_KIND_LABEL, FEEDBACK_STATUS_LABEL } from '@/domain/feedback/records';
import { VOLUNTEER_INTERESTS } from '@/domain/volunteers/application';

import { ABOUT } from './about/about-content';
import { HELP_FAQ, QUICK_START } from './help/help-content';
import { INTRO_SLIDES, WELCOME_SLIDES } from './intro/slides';
import { POLICY_SECTIONS } from './policy/policy-sections';

function textsIn(value: unknown): string[] {
  if (typeof value === 'string') return [value];
  return typeof value === 'object' && value !== null ? Object.values(value).flatMap(textsIn) : [];
}

test('every text that the pages take from a table has its English', () => {
  const texts = textsIn([
    ABOUT,
    HELP_FAQ,
    QUICK_START,
    INTRO_SLIDES,
    WELCOME_SLIDES,
    POLICY_SECTIONS,
    FEEDBACK_KIND_LABEL,
    FEEDBACK_STATUS_LABEL,
    VOLUNTEER_INTERESTS,
  ]);

  expect(texts.filter((text) => /\p{Script=Cyrillic}/u.test(text) && !EN[text])).toEqual([]);
});

test('the English of a policy or a story keeps its bold runs, bullets and line breaks', () => {
  const markup = (text: string) => text.match(/\*\*|·|\n/g);

  for (const { mn, en } of longTextsIn([about, policies])) expect(markup(en)).toEqual(markup(mn));
});

test('a policy names the places of the app as the app does', () => {
  for (const place of ['Профайл', 'Түүх', 'Бүртгэл устгах', 'Заавар, тусламж']) {
    expect(policies.RIGHTS.mn).toContain(place);
    expect(policies.RIGHTS.en).toContain(EN[place]);
  }
});
