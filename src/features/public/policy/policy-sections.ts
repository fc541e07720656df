import { IconAlertTriangle, IconFileText, IconShieldCheck, IconUser } from '@/design-system';
import { TONES } from '@/design-system/theme';
import { DISPUTES, PRIVACY, RIGHTS, TERMS } from '@/dictionary/operator/policies';

export const POLICY_SECTIONS = [
  {
    id: 'terms',
    title: 'Үйлчилгээний нөхцөл',
    summary: 'Платформыг ашиглах дүрэм, талуудын үүрэг',
    body: TERMS.mn,
    icon: IconFileText,
    accent: TONES.coral,
  },
  {
    id: 'privacy',
    title: 'Нууцлалын бодлого',
    summary: 'Ямар мэдээлэл цуглуулж, юунд ашигладаг вэ',
    body: PRIVACY.mn,
    icon: IconShieldCheck,
    accent: TONES.blue,
  },
  {
    id: 'rights',
    title: 'Таны эрх, дансаа устгах',
    summary: 'Мэдээллээ харах, засах, бүрмөсөн устгах',
    body: RIGHTS.mn,
    icon: IconUser,
    accent: TONES.teal,
  },
  {
    id: 'dispute',
    title: 'Маргаан шийдвэрлэх журам',
    summary: 'Жин, дүн зөрвөл юу хийх вэ',
    body: DISPUTES.mn,
    icon: IconAlertTriangle,
    accent: TONES.amber,
  },
] as const;

export type PolicySection = (typeof POLICY_SECTIONS)[number];
