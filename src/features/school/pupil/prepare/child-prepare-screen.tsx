import { useT } from '@/core/language/use-t';
import { Loader } from '@/design-system';
import { schoolStyles } from '@/widgets/school/styles';

import { InnerScreen } from '../../inner-screen';
import { useCatalogue } from '../use-catalogue';
import { RequestEditor } from './request-editor';
import { RequestView } from './request-view';
import { useHandinRequest } from './use-handin-request';

/** The pupil writes down what it brought and shows the list to the collector as a QR code. */
export function ChildPrepareScreen() {
  const t = useT();
  const catalogue = useCatalogue();
  const flow = useHandinRequest();
  const { request } = flow;

  // The key remounts the view for each request, which resets its scroll position and its clock.
  if (request) {
    return (
      <InnerScreen key={request.requestId} role="child" title={t('Бүртгэгчид үзүүлэх QR')}>
        <RequestView request={request} flow={flow} catalogue={catalogue} />
      </InnerScreen>
    );
  }
  return (
    <InnerScreen role="child" title={t('Авчирсан зүйлээ бичих')}>
      {flow.loading ? (
        <Loader role="child" style={schoolStyles.pageLoader} />
      ) : (
        <RequestEditor flow={flow} catalogue={catalogue} />
      )}
    </InnerScreen>
  );
}
