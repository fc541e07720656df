import { dotted } from '@/core/format/join';
import type { Translate } from '@/core/language/translate';
import type { PillTone } from '@/design-system';

import { AUDIENCES } from './campaign-draft';
import type { Campaign, CampaignSchedule } from './records';
import { nextSendAt } from './schedule';
import { scheduleLabel } from './schedule-label';
import { formatUb } from './ub-time';

export const audienceLabel = (audience: string) =>
  AUDIENCES.find(({ value }) => value === audience)?.label ?? audience;

export function campaignStatus({ active, completedAt }: Campaign): {
  label: string;
  tone: PillTone;
} {
  if (active) return { label: 'Идэвхтэй', tone: 'teal' };
  return { label: completedAt ? 'Илгээгдсэн' : 'Унтраалттай', tone: 'neutral' };
}

function nextSendText(schedule: CampaignSchedule, now: number, t: Translate): string {
  const next = nextSendAt(schedule, now);
  return next ? `${t('Дараагийн илгээлт')}: ${formatUb(next)}` : t('Хуваарь дууссан');
}

/** A card's small line: the next send, the last one and how many there have been. */
export function sendsLine(campaign: Campaign, now: number, t: Translate): string {
  const { active, schedule, lastSentAtMs, sentCount } = campaign;
  return dotted(
    active && schedule && nextSendText(schedule, now, t),
    `${t('Сүүлд')}: ${lastSentAtMs ? formatUb(lastSentAtMs) : t('Илгээгээгүй')}`,
    `${t('Нийт')} ${sentCount} ${t('удаа')}`,
  );
}

/** What the form says of a schedule that it accepts. */
export function previewLine(schedule: CampaignSchedule, now: number, t: Translate): string {
  const next = nextSendAt(schedule, now);
  if (!next) return t('Энэ хуваарь ирээдүйд нэг ч удаа тохирохгүй байна.');
  return `${scheduleLabel(schedule)} — ${t('дараагийн илгээлт')} ${formatUb(next)}`;
}

/** What will go out under the saved cap; `campaigns` is null until their read has loaded. */
export function capStatus(cap: number, campaigns: readonly Campaign[] | null, t: Translate) {
  if (cap === 0) return t('Одоогоор унтраалттай — ямар ч автомат мэдэгдэл явахгүй.');
  const running = campaigns?.filter(({ active, schedule }) => active && schedule).length;
  if (running === 0) return t('Хуваарьтай идэвхтэй мэдэгдэл алга тул юу ч явахгүй.');
  return `${t('Хуваарьтай идэвхтэй мэдэгдэл')}: ${running ?? '…'}`;
}
