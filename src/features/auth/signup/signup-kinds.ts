import {
  signupAsCenter,
  signupAsOrg,
  signupAsRegular,
  type OrgType,
  type SignupRequest,
} from '@/domain/account/signup-calls';
import { checkPassword } from '@/domain/credentials/password-rules';

import type { Application } from './application';

export type SignupKind = 'regular' | 'org' | 'center';

interface SignupFields {
  email: string;
  password: string;
  /** The organisation's, the buying point's or the person's own. */
  name: string;
  orgType: OrgType;
}

interface KindRules {
  subtitle: string;
  /** The error for a blank name, where the kind needs one. */
  nameMissing?: string;
  create: (request: SignupRequest, name: string, orgType: OrgType) => Promise<unknown>;
  next: string;
}

export const SIGNUP_KINDS: Record<SignupKind, KindRules> = {
  regular: {
    subtitle:
      'И-мэйл, нууц үгээ оруулна уу. И-мэйлээр ирсэн кодоо баталгаажуулмагц бүртгэл шууд идэвхжнэ — бичиг баримт шаардахгүй.',
    create: (request, name) => signupAsRegular({ ...request, displayName: name || undefined }),
    next: '/welcome',
  },
  org: {
    subtitle:
      'Эхлээд байгууллагынхаа нэр, и-мэйл, нууц үгийг оруулна. Дараа нь хаяг ба бичиг баримтаа нэмэх алхамууд гарна.',
    nameMissing: 'Байгууллагын нэрээ оруулна уу.',
    create: (request, orgName, orgType) => signupAsOrg({ ...request, orgName, orgType }),
    next: '/address',
  },
  center: {
    subtitle:
      'Эхлээд дахивар нөөцийн цэгийнхээ нэр, и-мэйл, нууц үгийг оруулна. Дараа нь хаяг ба бичиг баримтаа нэмэх алхамууд гарна.',
    nameMissing: 'Цэгийн нэрээ оруулна уу.',
    create: (request, centerName) => signupAsCenter({ ...request, centerName }),
    next: '/address',
  },
};

/** The sign-up of a household, an organisation or a buying point. */
export function accountApplication(kind: SignupKind, fields: SignupFields): Application {
  const { nameMissing = null, create, next } = SIGNUP_KINDS[kind];
  const login = { email: fields.email.trim(), password: fields.password };
  const name = fields.name.trim();

  return {
    problem:
      login.email && login.password
        ? (checkPassword(login.password).error ?? (name ? null : nameMissing))
        : 'И-мэйл хаяг болон нууц үгээ оруулна уу.',
    codeAddress: login.email,
    login,
    create: (proof) => create({ ...login, ...proof }, name, fields.orgType),
    takenMessage: 'Энэ и-мэйл хаягаар бүртгэл аль хэдийн үүссэн байна.',
    next,
  };
}
