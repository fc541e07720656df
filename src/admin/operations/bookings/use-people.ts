/*
 * Collects profiles for a list of bookings, a limited number per pass, and returns them by uid.
 */
import { useEffect, useState } from 'react';

import { fetchDoc } from '@/core/backend/read-once';
import type { Booking } from '@/domain/courses/records';

import { nextToRead } from './booking-rules';
import { personRecord, type Person } from './records';

/** The people behind the bookings, read in passes. A pass that finds someone starts the next. */
export function usePeople(bookings: readonly Booking[]) {
  const [people, setPeople] = useState<ReadonlyMap<string, Person>>(new Map());

  useEffect(() => {
    let wanted = true;

    async function readPass() {
      const known = new Map(people);
      for (const uid of nextToRead(bookings, people)) {
        // A failed read counts as nobody found, so the pass goes on to the next uid.
        const person = await fetchDoc(personRecord, ['users', uid]).catch(() => null);
        if (!wanted) return;
        if (person) known.set(uid, person);
      }
      // New state reruns the effect for the next pass; leaving it alone when nobody was found ends
      // the chain.
      if (known.size > people.size) setPeople(known);
    }

    void readPass();
    return () => {
      wanted = false;
    };
  }, [bookings, people]);

  return people;
}
