import { ACard, DetailRow, figure } from '@/admin/kit';
import { addressFull } from '@/admin/kit/format/address-full';
import { fmtDay, relTime } from '@/admin/kit/format/times';
import { groupDigits } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { TOKENS } from '@/design-system/theme';

import { usePoints } from './queries';
import type { AdminUserRow } from './records';
import { warningsOf } from './user-texts';

/** "2026 оны 3 сар 7" */
const joinedDay = (date: Date | undefined) =>
  date ? `${date.getFullYear()} оны ${fmtDay(date)}` : '—';

export function UserFacts({ user }: { user: AdminUserRow }) {
  const t = useT();
  const { address, personalAddress } = user.profile;
  const warnings = warningsOf(user);

  return (
    <ACard pad={0}>
      <DetailRow label={t('И-мэйл')} value={user.email || '—'} />
      <DetailRow label={t('Утас')} value={user.phone || '—'} />
      {address ? <DetailRow label={t('Ажлын хаяг')} value={addressFull(address)} /> : null}
      {personalAddress ? (
        <DetailRow label={t('Хувийн хаяг')} value={addressFull(personalAddress)} />
      ) : null}
      <DetailRow label={t('Бүртгүүлсэн')} value={joinedDay(user.createdAt)} />
      <DetailRow label={t('Сүүлд идэвхтэй')} value={relTime(user.lastActiveAt)} />
      <DetailRow
        label={t('Сануулга')}
        value={warnings || t('Байхгүй')}
        tone={warnings ? TOKENS.red : undefined}
      />
      {user.archive ? null : <PointsRow uid={user.uid} />}
      <DetailRow last label="UID" value={user.uid} />
    </ACard>
  );
}

function PointsRow({ uid }: { uid: string }) {
  const t = useT();
  const { points, ...read } = usePoints(uid);
  const value = `${groupDigits(points)} ${t('оноо', points)}`;

  return <DetailRow label={t('Оноо')} value={figure(read, value)} />;
}
