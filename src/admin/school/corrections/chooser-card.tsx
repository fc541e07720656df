import { CardLoader, OptionChips } from '@/admin/kit';
import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { SelectField } from '@/design-system';
import { PUPIL_ACCENT } from '@/design-system/theme';

import { ReadError } from '../held-rows';
import { PupilPicker } from '../pupil-picker';
import { GuidedCard } from '../section';
import type { Corrections } from './use-corrections';

const MODES = [
  { value: 'child', label: 'Сурагчаар' },
  { value: 'session', label: 'Ажлаар' },
] as const;

/** Chooses whose hand-ins are listed: a pupil's or a session's. */
export function ChooserCard({
  mode,
  setMode,
  pick,
  sessions,
  sessionsRead,
  sessionId,
  setSessionId,
}: Corrections['chooser']) {
  const t = useT();

  return (
    <>
      <GuidedCard
        title={t('Тушаалт засах')}
        text={t(
          'Буруу бүртгэсэн тушаалтыг хүчингүй болгоно. Бичлэг устахгүй — хүчингүй гэж тэмдэглэгдэж, бэлнээр төлсөн дүн ба олгосон оноо хоёулаа хураагдана.',
        )}
      >
        <OptionChips options={MODES} value={mode} onChange={setMode} />
        {mode === 'child' ? (
          <PupilPicker
            pick={pick}
            detailOf={({ childCode, school }) => dotted(childCode, school)}
          />
        ) : (
          <>
            <SelectField
              title={t('Ажил')}
              emptyLabel={t('Ажлаа сонгох')}
              clearLabel={t('Цуцлах')}
              accent={PUPIL_ACCENT.fg}
              options={sessions.map(({ sessionId: id, schoolName, status }) => ({
                id,
                label: dotted(schoolName, t(status === 'open' ? 'нээлттэй' : 'хаагдсан')),
              }))}
              value={sessionId}
              onChange={setSessionId}
            />
            <ReadError read={sessionsRead} />
          </>
        )}
      </GuidedCard>
      {sessionsRead.loading && sessions.length === 0 ? <CardLoader /> : null}
    </>
  );
}
