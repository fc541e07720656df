import { digitsOf } from '@/core/format/phone';
import type { UserProfile } from '@/core/identity/account';

/** No account type needs a bank account, so only the vehicles count. */
interface ProfileCounts {
  vehicleCount: number;
}

interface RequiredField {
  label: string;
  filled: (account: UserProfile, counts: ProfileCounts) => boolean;
}

const hasText = (text?: string) => Boolean(text?.trim());

const FIELDS = {
  orgName: { label: 'Байгууллагын нэр', filled: ({ profile }) => hasText(profile.orgName) },
  centerName: { label: 'Цэгийн нэр', filled: ({ profile }) => hasText(profile.centerName) },
  displayName: { label: 'Нэр', filled: ({ displayName }) => hasText(displayName) },
  address: {
    label: 'Үндсэн хаяг',
    filled: ({ profile: { address } }) => address?.lat !== undefined,
  },
  phone: {
    label: 'Утасны дугаар',
    filled: ({ phone }) => digitsOf(phone).length >= 8,
  },
  acceptedMaterials: {
    label: 'Хүлээн авах материал',
    filled: ({ profile }) => Boolean(profile.acceptedMaterials?.length),
  },
  vehicle: { label: 'Тээврийн хэрэгсэл', filled: (_, { vehicleCount }) => vehicleCount >= 1 },
} satisfies Record<string, RequiredField>;

export type ProfileFieldKey = keyof typeof FIELDS;

export interface ProfileCompleteness {
  complete: boolean;
  /** The labels are untranslated. */
  missing: { key: ProfileFieldKey; label: string }[];
}

function requiredOf(type: UserProfile['type']): ProfileFieldKey[] {
  switch (type) {
    case 'org':
      return ['orgName', 'address', 'phone'];
    case 'center':
      return ['centerName', 'address', 'phone', 'acceptedMaterials', 'vehicle'];
    case 'child':
    case 'collector':
      return ['displayName'];
    default:
      return ['displayName', 'phone'];
  }
}

/** Which required fields an account still lacks. Without a document nothing can be named. */
export function profileComplete(
  account: UserProfile | null | undefined,
  counts: ProfileCounts,
): ProfileCompleteness {
  if (!account) return { complete: false, missing: [] };

  const missing = requiredOf(account.type)
    .filter((key) => !FIELDS[key].filled(account, counts))
    .map((key) => ({ key, label: FIELDS[key].label }));
  return { complete: missing.length === 0, missing };
}
