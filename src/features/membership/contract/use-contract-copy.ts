import { useState } from 'react';

import { failureMessage } from '@/core/backend/failure';
import { openUrl } from '@/core/device/open-url';
import type { Translate } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useAction } from '@/core/use-action';
import { emailMyContract, getMyContractPdf } from '@/domain/membership/agreement-calls';

/** Each way to get a copy returns the message for its success. */
const WAYS = {
  pdf: {
    async deliver(t: Translate, inFront: () => boolean) {
      const { url } = await getMyContractPdf();
      if (!url) throw new Error();
      if (!inFront()) return undefined;
      await openUrl(url);
      return t('Гэрээг хөтчөөр нээв. Тэндээсээ хадгална уу.');
    },
    fallback: 'Гэрээг бэлтгэж чадсангүй. Дахин оролдоно уу.',
  },
  mail: {
    async deliver(t: Translate) {
      const { to } = await emailMyContract();
      return `${t('Гэрээг илгээлээ:')} ${to ?? ''}`;
    },
    fallback: 'И-мэйл илгээж чадсангүй. Дахин оролдоно уу.',
  },
};

type Way = keyof typeof WAYS;

/** Gets the signed agreement as a PDF or by e-mail, one at a time, and tells how it went. */
export function useContractCopy() {
  const t = useT();
  const { inFront } = useNav();
  const [note, setNote] = useState<{ tone: 'success' | 'error'; text: string }>();

  const { run, pending } = useAction(async (way: Way) => {
    const { deliver, fallback } = WAYS[way];
    setNote(undefined);
    try {
      const text = await deliver(t, inFront);
      if (text) setNote({ tone: 'success', text });
    } catch (failure) {
      const message = failureMessage(failure, fallback);
      setNote({ tone: 'error', text: t(message.startsWith('internal') ? fallback : message) });
    }
  });

  return { running: pending?.[0], note, request: (way: Way) => void run(way) };
}
