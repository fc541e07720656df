import { TOKENS } from '@/design-system/theme/tokens';

/**
 * What is being scanned: a settlement's code by a producer, a household's by a center, or a pupil's
 * by a collector.
 */
export type ScanScope = 'verification' | 'dropoff' | 'walkin' | 'child';

export interface ScanLook {
  title: string;
  lead: string;
  sub: string;
  /** The label of the alternative that needs no camera. */
  otherWay: string;
  accent: string;
}

const SETTLEMENT_TEXTS = {
  title: 'Дахивар нөөцийн цэгийн QR',
  lead: 'Дахивар нөөцийн цэгийн QR кодыг уншуулна уу',
  sub: 'Код 30 минут хүчинтэй',
  otherWay: 'Код гараар оруулах',
};

export const SCAN_LOOKS: Readonly<Record<ScanScope, ScanLook>> = {
  verification: { ...SETTLEMENT_TEXTS, accent: TOKENS.blue },
  dropoff: { ...SETTLEMENT_TEXTS, accent: TOKENS.coral },
  walkin: {
    title: 'Иргэний QR',
    lead: 'Иргэний утсан дээрх QR кодыг уншуулна уу',
    sub: 'Иргэн аппаасаа «Миний QR»-аа нээж үзүүлнэ',
    otherWay: 'Дугаараар хайх',
    accent: TOKENS.green,
  },
  child: {
    title: 'Сурагчийн QR',
    lead: 'Сурагчийн утсан дээрх QR кодыг уншуулна уу',
    sub: 'Сурагч аппаасаа «Миний QR»-аа нээж үзүүлнэ',
    otherWay: 'Нэр эсвэл кодоор хайх',
    accent: TOKENS.brandNavy,
  },
};
