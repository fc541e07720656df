import { serverFunction } from '@/core/backend/server-function';

import type { Audience } from './template-rules';

/** Changes the named template, or without an id makes the audience's first. */
export const adminUpsertContractTemplate = serverFunction<{
  templateId?: string;
  audience: Audience;
  version: number;
  title: string;
  body: string;
  active: boolean;
}>('adminUpsertContractTemplate');
