/*
 * Stores three volunteer applications, one each as new, contacted and accepted, aged 1, 6 and 24
 * days. The fixed keys mean that another run addresses the same entries.
 */
import { ago } from '../../engine/clock';
import { applications } from '../../functions/volunteers';

export function seedVolunteers(): void {
  applications.set('volunteer-1', {
    name: 'Энхбаярын Анужин',
    phone: '99045511',
    email: 'anujin@example.mn',
    interest: 'Сайн дурын аян, цэвэрлэгээ',
    message: 'Амралтын өдрүүдэд ангийнхантайгаа голын эрэг цэвэрлэхэд оролцмоор байна.',
    status: 'new',
    createdAt: ago({ days: 1 }),
  });
  // This one has neither email nor message, and the next has no interest, so code that lists
  // applications must cope with gaps.
  applications.set('volunteer-2', {
    name: 'Сүхбатын Билгүүн',
    phone: '88073344',
    interest: 'Хог ангилах сургалт',
    status: 'contacted',
    adminNote: 'Ирэх долоо хоногт уулзахаар тохиров.',
    createdAt: ago({ days: 6 }),
  });
  applications.set('volunteer-3', {
    name: 'Чулууны Мишээл',
    phone: '95127788',
    email: 'misheel@example.mn',
    status: 'accepted',
    createdAt: ago({ days: 24 }),
  });
}
