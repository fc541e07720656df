import type { Setting } from '@/admin/shared/setting-kinds';
import { SETTINGS } from '@/admin/shared/settings-table';
import { lookup } from '@/core/lookup';

const LABELLED: Record<string, Partial<Setting>> = {
  ...SETTINGS,
  promoPushesPerDay: { historyLabel: 'Өдрийн мэдэгдлийн тоо' },
};

/** A changed setting's name in the history: "planPrices.1m" reads "Багцын үнэ · 1m". */
export function fieldLabel(path: string): string {
  const [key = '', ...members] = path.split('.');
  const label = lookup(LABELLED, key)?.historyLabel ?? key;
  return members.length > 0 ? `${label} · ${members.join('.')}` : label;
}
