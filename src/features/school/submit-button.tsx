import type { ComponentProps } from 'react';

import { PrimaryButton } from '@/design-system';

type SubmitButtonProps = ComponentProps<typeof PrimaryButton> & { busy: boolean };

/** The button that starts a call, and asks for patience while it runs. */
export function SubmitButton({ busy, disabled, children, ...button }: SubmitButtonProps) {
  return (
    <PrimaryButton {...button} busy={busy} disabled={disabled}>
      {children}
    </PrimaryButton>
  );
}
