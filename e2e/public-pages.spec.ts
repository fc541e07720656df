import type { App } from './support/app';
import { expect, test } from './support/test';

const expanded = (app: App) => app.page.getByRole('button', { expanded: true });

test.describe('help', () => {
  const PAYOUT = 'When do I get my money?';

  test('a visitor searches the questions in either language and reads the real minimum', async ({
    app,
    backend,
  }) => {
    await app.open('/help', { language: 'en' });
    const search = app.field('Search questions…');

    await search.fill(' МӨНГӨӨ ');
    await app.doesNotSee(/materials.*\?$/);
    await app.press(PAYOUT);
    await app.sees(/Minimum withdrawal: ₮10,000\.$/);
    backend.publish({ regularUserPayoutThresholdMnt: 0 });
    await app.sees(/Minimum withdrawal: ₮0\.$/);

    await search.fill('banking');
    await app.sees(PAYOUT);
    await expect(expanded(app)).toHaveCount(0);

    await search.fill('parrot');
    await app.sees('No such question. Please reach us through the channels above.');

    await app.button('Sign up').nth(1).click();
    await app.isAt('/signup/org');
  });

  test('contacts and social pages follow what staff publish', async ({ app, backend }) => {
    backend.publish({
      contact: { phone: ' (+976) 7700-1122 ', email: ' hello@velmora.test ', address: ' ' },
      social: { facebook: 'https://social.test/ours', instagram: '', messenger: '', youtube: '' },
    });
    await app.signIn('household', '/help');

    for (const name of [/7700-1122/, /hello@/, /^Facebook/, /^YouTube/]) await app.press(name);
    await expect
      .poll(() => app.openedLinks())
      .toEqual([
        'tel:+97677001122',
        'mailto:hello@velmora.test',
        'https://social.test/ours',
        expect.stringMatching(/^https:.*\/@velmora$/),
      ]);
    await app.doesNotSee('Хаяг', 'Бүртгүүлэх');

    backend.publish({ contact: { phone: '', email: '', address: '' } });
    await app.doesNotSee('Бидэнтэй холбогдох');
  });
});

test('a visitor applies as a volunteer', async ({ app, backend }) => {
  await app.open('/help', { language: 'en' });
  await app.press(/^Volunteer programme/);
  await app.field('Name').fill('  Сараа ');
  await app.field('Phone number').fill('9911 223');
  await expect(app.button('Send request')).toBeDisabled();

  await app.field('Phone number').fill('9911-2233 4');
  await app.field('Email · optional').fill('saraa');
  await app.field('Extra message · optional').fill('   ');
  await app.press(/^Area of interest/);
  await app.text('Waste-sorting training').click();
  await app.press('Send request');
  await app.sees('Invalid email address.');

  await app.field('Email · optional').fill('saraa@example.mn');
  await app.press('Send request');
  await app.sees('Thank you, Сараа!', 'A confirmation email is on its way to your address.');
  expect(backend.callsTo('submitVolunteerApplication').at(-1)).toEqual({
    name: 'Сараа',
    phone: '99112233',
    email: 'saraa@example.mn',
    interest: 'Хог ангилах сургалт',
  });
  expect(backend.list('volunteerApplications', { name: 'Сараа' })).toMatchObject([
    { status: 'new' },
  ]);
  expect(backend.mailTo('saraa@example.mn')).toHaveLength(1);

  await app.press('Apply again');
  await app.field('Name').fill('Бат');
  await app.field('Phone number').fill('88112233');
  await app.press('Send request');
  await app.sees('Thank you, Бат!');
  await app.doesNotSee(/confirmation email/);
});

test('a link picks the policy that opens first, and one is open at a time', async ({ app }) => {
  await app.open('/policy?section=dispute');
  await expect(expanded(app)).toHaveText([/^Маргаан шийдвэрлэх журам/]);
  await app.sees('2. Маргаан нээх');

  await app.press(/^Нууцлалын бодлого/);
  await expect(expanded(app)).toHaveText([/^Нууцлалын бодлого/]);
  await app.press(/^Нууцлалын бодлого/);
  await expect(expanded(app)).toHaveCount(0);

  await app.restart('/policy?section=Privacy');
  await expect(expanded(app)).toHaveText([/^Үйлчилгээний нөхцөл/]);
});

test('a policy opened below a longer one starts at its head', async ({ app }) => {
  await app.open('/policy');
  await app.press(/^Нууцлалын бодлого/);

  await expect(expanded(app)).toHaveText([/^Нууцлалын бодлого/]);
  await expect(expanded(app)).toBeInViewport({ ratio: 1 });
  await expect(app.text('1. Бидний цуглуулдаг мэдээлэл')).toBeInViewport();
});

test('the about page lists the published team in order, and keeps it for later', async ({
  app,
  backend,
  page,
}) => {
  const team = page.getByTestId('team-member');
  const member = { kind: 'team', published: true };
  backend.clear('siteEntries');
  backend.put('siteEntries/a', { ...member, title: 'Пүрэв', order: 1, year: 2019 });
  backend.put('siteEntries/b', { ...member, title: 'Өлзий', order: 1, extra: 'Багш', year: 2020 });
  backend.put('siteEntries/c', { ...member, title: ' Ялгуун' });
  backend.put('siteEntries/d', { ...member, title: 'Ноорог', published: false });
  backend.put('siteEntries/e', { ...member, title: 'Түнш', kind: 'partner' });

  await app.open('/about');
  await expect(team).toHaveText(['Ялгуун', 'Өлзий', 'Пүрэв']);
  await app.sees('Я', 'Багш · 2020');
  await app.doesNotSee(/2019$/);

  const answer = backend.holdRead('siteEntries');
  backend.clear('siteEntries');
  await app.restart();
  await expect(team).toHaveCount(3);

  answer();
  await app.sees('Багийн мэдээлэл удахгүй нэмэгдэнэ.');
});
