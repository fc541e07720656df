import type { KycStatus } from '@/core/identity/account';
import type { PillTone } from '@/design-system';
import { KYC_STATUS } from '@/domain/membership/kyc-status';

interface Look {
  label: string;
  tone: PillTone;
}

export const KYC_LOOKS: Record<KycStatus | 'none', Look & { explanation: string }> = {
  none: {
    label: 'Илгээгээгүй',
    tone: 'amber',
    explanation: 'Та одоогоор баримт бичгээ илгээгээгүй байна.',
  },
  submitted: {
    ...KYC_STATUS.submitted,
    explanation: 'Таны баримтыг хянаж байна. 1–2 ажлын өдөрт хариу мэдэгдэнэ.',
  },
  approved: {
    ...KYC_STATUS.approved,
    explanation: 'Таны бүртгэл баталгаажсан. Нэмэлт арга хэмжээ шаардлагагүй.',
  },
  rejected: {
    ...KYC_STATUS.rejected,
    explanation: 'Таны бүртгэл түр татгалзсан. Шалтгааныг уншиж, баримтаа дахин илгээнэ үү.',
  },
};
