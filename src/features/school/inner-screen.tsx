import type { ReactNode } from 'react';

import { useNav } from '@/core/navigation/use-nav';
import { Shell } from '@/widgets/frames/shell';
import { schoolStyles } from '@/widgets/school/styles';

export type ProgrammeRole = 'child' | 'collector';

interface InnerScreenProps {
  role: ProgrammeRole;
  title: string;
  /** Where the arrow leads when no screen lies behind; the role's home unless given. */
  fallback?: string;
  /** The children scroll themselves. */
  fillBody?: boolean;
  children: ReactNode;
}

/** The frame of the programme's screens below the two homes. */
export function InnerScreen({ fallback, ...shell }: InnerScreenProps) {
  const { back } = useNav();
  return (
    <Shell
      {...shell}
      showBack
      onBack={() => back(fallback ?? `/${shell.role}`)}
      contentStyle={schoolStyles.body}
    />
  );
}
