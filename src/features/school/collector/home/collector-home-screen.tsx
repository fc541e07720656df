import { useRefreshing } from '@/core/use-refreshing';
import { ErrorState, Loader } from '@/design-system';
import { useOpenSession } from '@/domain/school/queries';
import { Shell } from '@/widgets/frames/shell';
import { schoolStyles } from '@/widgets/school/styles';

import { OpenSession } from './open-session';
import { StartWorkForm } from './start-work-form';

/** The collector's first tab: the session in progress, or the form that starts one. */
export function CollectorHomeScreen() {
  const refresh = useRefreshing();
  return (
    <Shell role="collector" showHeader contentStyle={schoolStyles.body} {...refresh}>
      <Work />
    </Shell>
  );
}

function Work() {
  const { session, loading, error, retry } = useOpenSession();
  if (loading) return <Loader role="collector" style={schoolStyles.pageLoader} />;
  if (session) return <OpenSession session={session} />;
  return error ? <ErrorState onRetry={retry} /> : <StartWorkForm />;
}
