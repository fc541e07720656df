import { useT } from '@/core/language/use-t';
import { useOpenSession } from '@/domain/school/queries';

import { HeldGate } from '../held-rows';
import { PupilPicker } from '../pupil-picker';
import { GuidedCard } from '../section';
import { TabScreen, type TabProps } from '../tab-screen';
import { HandinForm } from './handin-form';
import { RecordingSessionCard } from './recording-session-card';
import { StartCard } from './start-card';
import { useStaffRecording } from './use-staff-recording';
import { useStartForm } from './use-start-form';

/** Staff record hand-ins in a session of their own, as a collector does. */
export function RecordTab({ tabs }: TabProps) {
  const t = useT();
  const { session, ...read } = useOpenSession();
  const form = useStartForm(read);
  const recording = useStaffRecording(read);
  const { pick, record } = recording;
  const { pupil } = pick;

  return (
    <TabScreen tabs={tabs}>
      <HeldGate read={read} held={session !== null}>
        {session ? (
          <>
            <RecordingSessionCard session={session} />
            <GuidedCard title={t('Сурагч')}>
              <PupilPicker pick={pick} detailOf={({ childCode }) => childCode} />
            </GuidedCard>
            {pupil ? (
              <HandinForm recording={recording} onSubmit={() => record.run(session.sessionId)} />
            ) : null}
          </>
        ) : (
          <StartCard form={form} />
        )}
      </HeldGate>
    </TabScreen>
  );
}
