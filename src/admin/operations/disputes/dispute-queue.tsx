/*
 * Lists disputes under two tabs, with a search and a warning about those that have waited too
 * long. The tab decides what is read; the rows then pass through the search, and the matches get
 * their ages before they are counted and drawn.
 */
import { useMemo, useState } from 'react';

import { AdminListScreen, EmptyNote, OptionChips, useMatches, useSearch } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { ErrorNote, IconShieldCheck } from '@/design-system';

import { DisputeRow } from './dispute-row';
import { useDisputes } from './queries';
import {
  countOverdue,
  DISPUTE_TABS,
  disputeSearchTexts,
  emptyQueueText,
  withAges,
  type DisputeTab,
} from './queue-rules';

/** The disputes that wait for a decision, and those that have had one. */
export function DisputeQueue() {
  const t = useT();
  const [tab, setTab] = useState<DisputeTab>('open');
  const search = useSearch(t('Дугаар, нэр, шалтгаан, дүнгээр хайх…'));
  const { disputes, ...read } = useDisputes(tab);
  const matches = useMatches(disputes, search, disputeSearchTexts);
  // Ages are worked out again when the matches change, not on every render.
  const queue = useMemo(() => withAges(matches), [matches]);
  // Counts after the search, so the warning speaks of the rows on show. Other tabs give 0, which
  // hides it.
  const overdue = tab === 'open' ? countOverdue(queue) : 0;

  function changeTab(next: DisputeTab) {
    // Pressing the current tab again must not wipe the search.
    if (next === tab) return;
    // The text belonged to the old tab and would otherwise filter the new one.
    search.clear();
    setTab(next);
  }

  return (
    <AdminListScreen
      title={t('Маргааны дараалал')}
      subtitle={t('Хуучин нь эхэндээ · 72 цагийн SLA')}
      search={search}
      header={
        <>
          {overdue > 0 ? (
            <ErrorNote>{`${overdue} ${t('маргаан 48 цаг хэтэрсэн — SLA-д ойрхон байна.')}`}</ErrorNote>
          ) : null}
          <OptionChips options={DISPUTE_TABS} value={tab} onChange={changeTab} />
        </>
      }
      read={read}
      rows={queue}
      keyOf={({ dispute }) => dispute.disputeId}
      renderRow={(row) => <DisputeRow {...row} />}
      empty={<EmptyNote icon={IconShieldCheck}>{t(emptyQueueText(tab, search.query))}</EmptyNote>}
    />
  );
}
