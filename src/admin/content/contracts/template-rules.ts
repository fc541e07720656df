import type { ContractTemplate } from '@/domain/membership/records';
import { CONTRACT_TERMS_VERSION } from '@/domain/platform/constants';

export type Audience = NonNullable<ContractTemplate['audience']>;

export const TEMPLATE_AUDIENCES = [
  { value: 'org', label: 'Байгууллага' },
  { value: 'center', label: 'Дахивар нөөцийн цэг' },
  { value: 'member', label: 'Гишүүн' },
] as const;

export interface TemplateDraft {
  title: string;
  body: string;
  version: string;
  active: boolean;
}

/** The highest version, active or not; of equal ones the first. */
export function latestTemplate(templates: readonly ContractTemplate[], audience: Audience) {
  return templates
    .filter((template) => template.audience === audience)
    .sort((a, b) => b.version - a.version)
    .at(0);
}

export function draftOf(template?: Partial<ContractTemplate>): TemplateDraft {
  return {
    title: template?.title ?? '',
    body: template?.body ?? '',
    version: String(template?.version || CONTRACT_TERMS_VERSION),
    active: template?.active ?? true,
  };
}

/** Why the draft cannot be saved, or null. */
export function draftProblem({ title, body, version }: TemplateDraft): string | null {
  if (!title.trim()) return 'Гарчиг оруулна уу.';
  if (!body.trim()) return 'Агуулга оруулна уу.';
  const counts = Number.isSafeInteger(Number(version)) && Number(version) >= 1;
  return counts ? null : 'Хувилбар 1-ээс багагүй бүхэл тоо байх ёстой.';
}
