import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { toggled } from '@/core/toggled';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import { submitRating } from '@/domain/settlement/calls';

import { ratingComment, type PraiseId } from './rating-comment';

/** A rating as it is filled in and sent. Whether it may be given is for the server to say. */
export function useRatingForm(verifId: string, scope: string) {
  const t = useT();
  const toast = useToast();
  const { back } = useNav();
  const [score, setScore] = useState(4);
  const [praises, setPraises] = useState<readonly PraiseId[]>(['onTime']);
  const [note, setNote] = useState('');

  const togglePraise = (id: PraiseId) => setPraises((ids) => toggled(ids, id));

  const send = useAction(
    async () => {
      await submitRating({ scope, verifId, score, comment: ratingComment(praises, note) });
      toast.success(t('Үнэлгээ илгээгдлээ'));
      back();
    },
    'Үнэлгээ илгээхэд алдаа гарлаа.',
    { hold: true, once: true, onError: toast.error },
  );

  return { score, setScore, praises, togglePraise, note, setNote, send };
}
