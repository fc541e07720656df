import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { ErrorState, Loader, PrimaryButton } from '@/design-system';
import { COLLECTOR_ACCENT } from '@/design-system/theme';
import { useChildItems, useOpenSession } from '@/domain/school/queries';
import type { CollectionSession } from '@/domain/school/records';
import { schoolStyles } from '@/widgets/school/styles';

import { TitledCard } from '../../titled-card';
import { InnerScreen } from '../../inner-screen';
import { ChildQuickRegister } from './child-quick-register';
import { ChildSearch } from './child-search';
import { RecordForm } from './record-form';
import { RecordResult } from './record-result';
import { useRecording, type Scanned } from './use-recording';
import { useScanned } from './use-scanned';

/** Finds the pupil, takes the quantities and the cash, and starts over with the next one. */
export function CollectorRecordScreen() {
  const work = useOpenSession();
  const catalogue = useChildItems();
  // The form remounts for each pupil, so that nothing typed or scanned carries over to the next.
  const [turn, setTurn] = useState({ number: 1, scanned: useScanned() });

  return (
    <Turn
      key={turn.number}
      work={work}
      catalogue={catalogue}
      scanned={turn.scanned}
      onNext={() => setTurn({ number: turn.number + 1, scanned: {} })}
    />
  );
}

interface TurnProps {
  work: ReturnType<typeof useOpenSession>;
  catalogue: ReturnType<typeof useChildItems>;
  scanned: Scanned;
  onNext: () => void;
}

function Turn({ work: { session, loading, error, retry }, catalogue, scanned, onNext }: TurnProps) {
  const t = useT();
  const recording = useRecording(catalogue.items, scanned);
  const { pupil, result } = recording;
  // The sheet shows a password only once, so it has to outlive the session and the search.
  const [registeringIn, setRegisteringIn] = useState<CollectionSession>();

  function step() {
    if (result) return <RecordResult result={result} onNext={onNext} />;
    if (loading) return <Loader role="collector" style={schoolStyles.pageLoader} />;
    if (!session) return error ? <ErrorState onRetry={retry} /> : <NoSession />;
    if (!pupil) {
      return (
        <ChildSearch onPick={recording.setPupil} onRegister={() => setRegisteringIn(session)} />
      );
    }
    return (
      <RecordForm
        pupil={pupil}
        recording={recording}
        itemsRead={catalogue}
        onSubmit={() => recording.record.run(session.sessionId)}
        onChangePupil={onNext}
      />
    );
  }

  return (
    <InnerScreen role="collector" title={result ? t('Бүртгэгдлээ') : t('Тушаалт бүртгэх')}>
      {step()}
      {registeringIn ? (
        <ChildQuickRegister
          session={registeringIn}
          onClose={() => setRegisteringIn(undefined)}
          onNoAnswer={onNext}
          onDone={(registered) => {
            setRegisteringIn(undefined);
            recording.setPupil(registered);
          }}
        />
      ) : null}
    </InnerScreen>
  );
}

function NoSession() {
  const t = useT();
  const { back } = useNav();
  return (
    <TitledCard
      title={t('Ажил эхлээгүй байна')}
      text={t(
        'Эхлээд аль сургууль дээр ажиллахаа сонгоно уу. Үүнгүйгээр тушаалт хаана бүртгэгдэхийг мэдэх боломжгүй.',
      )}
    >
      <PrimaryButton accent={COLLECTOR_ACCENT.fg} onPress={() => back('/collector')}>
        {t('Ажлаа эхлүүлэх')}
      </PrimaryButton>
    </TitledCard>
  );
}
