import type { ReactNode } from 'react';

import { readFailure, ReadGate } from '@/admin/kit';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { ErrorNote } from '@/design-system';

/** Why a read failed; nothing while it has not. */
export function ReadError({ read }: { read: ReadStatus }) {
  return <ErrorNote>{readFailure(read, useT())}</ErrorNote>;
}

interface HeldGateProps {
  read: ReadStatus;
  /** The read has already delivered something to show. */
  held: boolean;
  children: ReactNode;
}

/** A `ReadGate` that keeps what it showed when the read fails later, under the failure's text. */
export function HeldGate({ read, held, children }: HeldGateProps) {
  return (
    <>
      {held ? <ReadError read={read} /> : null}
      <ReadGate read={held ? { ...read, loading: false, error: null } : read}>{children}</ReadGate>
    </>
  );
}
