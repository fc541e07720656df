/*
 * Writes the team members into the `siteEntries` collection, all of them published. The array's
 * order decides both the key and the display position, so moving a person changes both.
 */
import type { SiteEntry } from '@/domain/site/records';

import { collection, type Stored } from '../engine/collection';
import { picture } from './pictures';

type Entry = Stored<SiteEntry, 'entryId'> & { kind: string; published: boolean };

/** The people of the about page, all of them invented. */
export function seedTeam(): void {
  // Only a title and a subtitle are given for the last person, which leaves the picture, text and
  // year absent.
  const people = [
    {
      title: 'Наран',
      subtitle: 'Гүйцэтгэх захирал',
      extra: 'Үүсгэн байгуулагч',
      year: 2016,
      body: 'Байгууллагын бодлого, хамтын ажиллагааг хариуцдаг.',
      imageUrl: picture('team-director', { emoji: '🌱' }),
    },
    {
      title: 'Тэнгис',
      subtitle: 'Сургалтын зохицуулагч',
      extra: 'Сургуулийн хөтөлбөр',
      body: 'Сурагчдад хог ангилах дадлыг тоглоомоор заадаг.',
      imageUrl: picture('team-training', { emoji: '📚', tone: 'blue' }),
    },
    { title: 'Өлзий', subtitle: 'Сайн дурынхны ахлагч' },
  ];

  people.forEach((person, index) => {
    const order = index + 1;
    // The shared fields come after the spread and so win over a person's own. The first person
    // becomes `team-1` with `order` 1.
    collection<Entry>('siteEntries').set(`team-${order}`, {
      ...person,
      kind: 'team',
      published: true,
      order,
    });
  });
}
