/*
 * Stores one feedback record for each row of REPORTS. The sender is looked up through the account
 * handle, and role, name and contact details are copied from that user into the record, so the
 * accounts must be seeded first.
 */
import type { Feedback } from '@/domain/feedback/records';

import { ago } from '../engine/clock';
import { nameOf, users } from '../engine/users';
import { feedback } from '../functions/feedback';
import { ACCOUNTS, type AccountHandle } from './accounts';
import { storePicture } from './pictures';

const REPORTS: [AccountHandle, Feedback['kind'], Feedback['status'], daysAgo: number, string][] = [
  [
    'household',
    'idea',
    'new',
    1,
    'Ойрын цэг хаагдахаас нэг цагийн өмнө сануулга ирдэг бол сайн байна.',
  ],
  [
    'household',
    'price',
    'in_progress',
    4,
    'Картоны үнэ аппад харагдсанаас цэг дээр өөр байлаа. Шалгаж өгнө үү.',
  ],
  ['household', 'payment', 'resolved', 19, 'Татсан мөнгө хоёр хоносон ч дансанд ороогүй байна.'],
  ['center', 'bug', 'resolved', 9, 'Маршрутын газрын зураг заримдаа удаан ачаалж байна.'],
];

export function seedFeedback(): void {
  REPORTS.forEach(([handle, kind, status, days, message], index) => {
    const sender = users.require(ACCOUNTS[handle].uid);
    // Ids follow the position in REPORTS, so inserting a row in the middle renumbers those after
    // it. Only the 'price' report gets a photo; the other kinds get an empty list.
    feedback.set(`feedback-${index + 1}`, {
      uid: sender.id,
      role: sender.type,
      name: nameOf(sender),
      phone: sender.phone,
      email: sender.email,
      kind,
      message,
      photos:
        kind === 'price' ? [storePicture(`feedback/${sender.id}/price.svg`, { emoji: '🏷️' })] : [],
      appVersion: '1.0.0',
      platform: 'android',
      status,
      createdAt: ago({ days }),
    });
  });
}
