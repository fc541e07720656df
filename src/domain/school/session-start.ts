import { CAPITAL } from '@/domain/platform/geography';

import type { NewSchool } from './calls';
import type { School } from './records';

export interface StartFields {
  aimagKey: string;
  /** A district's key in the capital, elsewhere the soum's name as typed. */
  district: string;
  khoroo: string;
  schoolId: string | null;
  schoolName: string;
}

export const EMPTY_START: StartFields = {
  aimagKey: CAPITAL.key,
  district: '',
  khoroo: '',
  schoolId: null,
  schoolName: '',
};

/** The registered schools of the chosen place. */
export function schoolsAt(schools: readonly School[], fields: StartFields): School[] {
  const district = fields.district.trim();
  return schools.filter(
    (school) =>
      school.aimagKey === fields.aimagKey &&
      ['', school.districtKey, school.districtName].includes(district),
  );
}

type StartCheck = { problem: string } | { request: { schoolId: string } | { school: NewSchool } };

/**
 * The arguments that start a session at the form's school, or an untranslated validation message.
 */
export function checkStart(
  { schoolId, aimagKey, ...typed }: StartFields,
  { districtOptional = false } = {},
): StartCheck {
  if (schoolId) return { request: { schoolId } };

  const name = typed.schoolName.trim();
  const district = typed.district.trim();
  if (!name) return { problem: 'Сургуулиа сонгох эсвэл нэрийг нь бичнэ үү.' };
  if (!district && !districtOptional)
    return { problem: 'Аймаг/нийслэл ба дүүрэг/сумаа сонгоно уу.' };
  const khoroo = /\d+/.exec(typed.khoroo)?.[0];
  return { request: { school: { name, aimagKey, district, khoroo } } };
}
