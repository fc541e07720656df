import type { ComponentProps } from 'react';

import { AdminInput } from '@/admin/kit';

export function PasswordInput(input: ComponentProps<typeof AdminInput>) {
  return <AdminInput secureTextEntry autoCapitalize="none" {...input} />;
}
