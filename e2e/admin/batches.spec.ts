import { ago, mondayOf, now } from '../../dev-backend/engine/clock';
import { batchFunctions } from '../../dev-backend/functions/staff/batches';
import { openConsole } from '../support/console';
import { expect, test } from '../support/test';

const BATCHES = '/admin/settlements';

test('this week’s batch is made, marked partial, then completed', async ({ app, backend }) => {
  const weekOf = mondayOf(now());
  const row = app.role('listitem').filter({ hasText: weekOf });
  const markAs = async (status?: string) => {
    await row.getByRole('button', { name: 'Status' }).click();
    if (status) await app.answer(status);
    await app.answer('Update');
  };
  await openConsole(app, BATCHES);
  await app.sees('4 settlement batches');

  await app.press('Process batch');
  await app.press('Previous week');
  await app.answer('Create');
  await expect(app.role('dialog').getByRole('alert').first()).toHaveText(/багц үүссэн байна/);
  await app.press('Next week');
  await app.button('Create').dblclick();
  await app.sees('Batch created', '5 settlement batches', /-нд хаагдана$/);
  expect(backend.callsTo('adminGenerateSettlementBatch')).toEqual([
    { weekOf: mondayOf(ago({ days: 7 })) },
    { weekOf },
  ]);

  await markAs('Partial');
  await expect(row).toContainText('₮ 0 · partial');
  await markAs();
  await expect(row).toHaveText(/Completed(₮ [\d,]+)\1/);
  await expect(row.getByRole('button')).toHaveCount(0);
  expect(backend.callsTo('adminMarkSettlementBatch')).toEqual([
    { id: weekOf, status: 'partial' },
    { id: weekOf, status: 'completed' },
  ]);

  await app.field('Week, status, amount…').fill('дууссан');
  await app.sees('2 / 5 settlement batches');
  await app.role('link', '/admin/payouts (Payouts)').click();
  await app.isAt('/admin/payouts');
});

test('a batch completed elsewhere closes its dialog, and a failed read counts none', async ({
  app,
  backend,
}) => {
  await openConsole(app, BATCHES);
  await app.button('Status').first().click();
  await app.sees('Update batch status');

  const id = mondayOf(ago({ days: 7 }));
  backend.call('admin', batchFunctions.adminMarkSettlementBatch, { id, status: 'completed' });
  await app.sees(/^It has been changed in the meantime/);
  await app.doesNotSee('Update batch status', 'Open');

  backend.failRead('settlementBatches');
  await app.sees(/^Failed to load: /, '… settlement batches');
  await app.doesNotSee('No settlement batches.', 'Invoiced');
});
