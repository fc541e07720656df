import { useCallback, useState } from 'react';

import { ConfirmDialog, type ConfirmOptions } from '@/design-system/sheets/confirm-dialog';

interface Question {
  opts: ConfirmOptions;
  settle: (yes: boolean) => void;
  /** An answered question is kept, so that its text stays while the dialog fades. */
  open: boolean;
}

/** A yes/no question: await `confirm`, and render `element` anywhere in the screen. */
export function useConfirm() {
  const [question, setQuestion] = useState<Question>();

  const confirm = useCallback(
    (opts: ConfirmOptions) =>
      new Promise<boolean>((settle) => setQuestion({ opts, settle, open: true })),
    [],
  );

  const answer = (asked: Question, yes: boolean) => {
    asked.settle(yes);
    setQuestion((current) => (current === asked ? { ...asked, open: false } : current));
  };

  const element = question ? (
    <ConfirmDialog
      visible={question.open}
      {...question.opts}
      onCancel={() => answer(question, false)}
      onConfirm={() => answer(question, true)}
    />
  ) : null;

  return { confirm, element };
}
