import type { ComponentProps } from 'react';

import { useT } from '@/core/language/use-t';
import { PrimaryButton } from '@/design-system';

type SubmitButtonProps = ComponentProps<typeof PrimaryButton> & { busy: boolean };

/** The button that starts a call, and asks for patience while it runs. */
export function SubmitButton({ busy, disabled, children, ...button }: SubmitButtonProps) {
  const t = useT();
  return (
    <PrimaryButton {...button} disabled={busy || disabled}>
      {busy ? t('Түр хүлээнэ үү…') : children}
    </PrimaryButton>
  );
}
