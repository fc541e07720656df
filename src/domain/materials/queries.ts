import * as v from 'valibot';

import { field, readStoredRows } from '@/core/backend/fields';
import type { ReadStatus } from '@/core/backend/live';
import type { Source } from '@/core/backend/run-source';
import { querySource } from '@/core/backend/sources';
import { StreamPool, useStream } from '@/core/backend/stream';
import { readCache, writeCache } from '@/core/offline-cache';

import {
  materialRecord,
  rateCardRecord,
  ratesByMaterial,
  type Material,
  type RateBook,
  type RateCard,
  type Rates,
} from './records';

export interface CurrentRates extends RateBook, ReadStatus {
  /** False until there is a catalogue: its names, units and prices are all missing before. */
  known: boolean;
}

const CACHE_NAME = 'rates';
const EMPTY_BOOK: RateBook = { materials: [], rates: ratesByMaterial([]) };

const storedBook = v.object({ materials: v.array(v.unknown()), rates: field.table(v.unknown()) });

async function readCachedBook(): Promise<RateBook | null> {
  const stored = v.safeParse(storedBook, await readCache(CACHE_NAME));
  if (!stored.success) return null;
  const { materials, rates } = stored.output;
  return {
    materials: readStoredRows(materialRecord, materials),
    rates: ratesByMaterial(readStoredRows(rateCardRecord, Object.values(rates))),
  };
}

/** Both halves are published together, so that no screen prices new materials at old rates. */
const rateBookSource: Source<RateBook> = {
  key: CACHE_NAME,
  open(sink) {
    let materials: Material[] | undefined;
    let cards: RateCard[] | undefined;
    let rates: Rates | undefined;
    const confirmed = { materials: false, rates: false };

    void readCachedBook().then((book) => {
      if (book && !(materials && rates)) sink.answer(book, false);
    });

    function publish() {
      if (!materials || !rates) return;
      const bothConfirmed = confirmed.materials && confirmed.rates;
      sink.answer({ materials, rates }, bothConfirmed);
      if (bothConfirmed) writeCache(CACHE_NAME, { materials, rates });
    }

    const stopMaterials = querySource(materialRecord, { from: ['materials'] }).open({
      ...sink,
      answer(rows, isConfirmed) {
        materials = rows;
        confirmed.materials = isConfirmed;
        publish();
      },
    });
    const stopRates = querySource(rateCardRecord, {
      from: ['rateCards'],
      where: [['effectiveTo', '==', null]],
    }).open({
      ...sink,
      answer(rows, isConfirmed) {
        if (rows !== cards) rates = ratesByMaterial(rows);
        cards = rows;
        confirmed.rates = isConfirmed;
        publish();
      },
    });

    return () => {
      stopMaterials();
      stopRates();
    };
  },
};

const pool = new StreamPool<RateBook>();

/** Every material and its current rate, from one shared pair of reads. A failure keeps what is shown. */
export function useCurrentRates(): CurrentRates {
  const { value, ...status } = useStream(pool, rateBookSource);
  return { ...(value ?? EMPTY_BOOK), known: value !== undefined, ...status };
}
