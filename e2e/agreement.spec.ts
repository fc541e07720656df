import { ACCOUNTS } from '../dev-backend/seed/accounts';
import type { App } from './support/app';
import { expect, test } from './support/test';

const CONTRACT = '/profile/contract';
const ACCEPT = 'Зөвшөөрч баталгаажуулах';

async function sign(app: App) {
  await expect(app.button(ACCEPT)).toBeDisabled();
  await app.role('checkbox', /^Гэрээний нөхцөлтэй танилцаж/).click();
  await app.press(ACCEPT);
}

test('an organisation signs inside the guard, then gets its PDF and e-mail', async ({
  app,
  backend,
}) => {
  const email = String(backend.get(`users/${ACCOUNTS.orgUnsigned.uid}`)?.email);
  await app.signIn('orgUnsigned', '/org/create');
  await sign(app);
  expect(await backend.received('signContract')).toEqual({ acceptedTerms: true });
  await app.doesNotSee('Хамтын ажиллагааны гэрээ');
  await app.isAt('/org/create');

  await app.restart(CONTRACT);
  await app.sees('Гэрээ байгуулсан', /· Хувилбар\s1$/);
  await expect(app.role('img', 'Гарын үсэг')).toBeVisible();
  await app.press('PDF татах');
  await app.sees('Гэрээг хөтчөөр нээв. Тэндээсээ хадгална уу.');
  await expect.poll(() => backend.requestsTo('.pdf').length).toBeGreaterThan(0);

  await app.press('И-мэйлээр авах');
  await app.sees(`Гэрээг илгээлээ: ${email}`);
  expect(backend.mailTo(email)).toHaveLength(1);
});

test('the agreement page shows a signing that got no answer, makes one copy at a time, and puts failures into words', async ({
  app,
  backend,
}) => {
  backend.patch(`users/${ACCOUNTS.orgUnsigned.uid}`, { email: undefined });
  await app.signIn('orgUnsigned', CONTRACT);
  await app.press('Гэрээ байгуулах');
  backend.loseAnswer('signContract');
  await sign(app);

  const letGo = backend.holdCall('getMyContractPdf');
  await app.press('PDF татах');
  await app.press('И-мэйлээр авах');
  await expect(app.button('Бэлтгэж байна…')).toBeDisabled();
  letGo();
  await expect(app.button('PDF татах')).toBeEnabled();
  expect(backend.callsTo('emailMyContract')).toEqual([]);

  backend.failCall('getMyContractPdf', 'internal error', 'internal');
  await app.press('PDF татах');
  await app.sees('Гэрээг бэлтгэж чадсангүй. Дахин оролдоно уу.');
  await app.press('И-мэйлээр авах');
  await app.sees('Бүртгэл дээр и-мэйл хаяг алга. Профайлаасаа и-мэйлээ нэмнэ үү.');
});
