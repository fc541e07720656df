/*
 * Shows the page of a single buying point, read through useCenter by the id it is given. Page
 * stays mounted around every state, so the title and the back button remain while body picks a
 * loader, an error with retry, a not-found text or the details. Only a record that passes
 * isLocated reaches CenterDetailBody, so the heading, address card and buttons below it can take a
 * LocatedCenter without checking again.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { unlessDenied } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card, ErrorState, LoaderScreen } from '@/design-system';
import { roleAccent, TYPE } from '@/design-system/theme';
import type { DirectoryRole } from '@/domain/centers/directory-paths';
import { useCenter } from '@/domain/centers/queries';
import { isLocated, type LocatedCenter } from '@/domain/centers/records';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';
import { WeekHoursTable } from '@/widgets/hours/week-hours-table';

import { CenterAddressCard } from './center-address-card';
import { CenterButtons } from './center-buttons';
import { CenterHeading } from './center-heading';
import { RateRows } from './rate-rows';

interface CenterDetailViewProps {
  centerId: string | undefined;
  role?: DirectoryRole;
}

/** The page of one buying point, followed live. */
export function CenterDetailView({ centerId, role = 'regular' }: CenterDetailViewProps) {
  const t = useT();
  const { back } = useNav();
  const { center, loading, error, retry } = useCenter(centerId);
  const accent = roleAccent(role).fg;

  // Called as a plain function, not rendered as a component: it is created anew on each render,
  // and React would take a new component type for a different one and remount everything beneath
  // it.
  function body() {
    if (loading) return <LoaderScreen color={accent} />;
    // An error that unlessDenied filters out falls through to the check below, so with no center
    // at hand the user reads the not-found text instead of being offered a retry.
    if (unlessDenied(error)) return <ErrorState onRetry={retry} />;
    // A center that exists but is not located gets the same text as a missing one. The check also
    // narrows the type for the line below.
    if (!center || !isLocated(center)) return <ShellEmptyState text={t('Цэг олдсонгүй.')} />;
    return <CenterDetailBody center={center} accent={accent} />;
  }

  return (
    <Page role={role} title={t('Дахивар нөөцийн цэг')} onBack={back}>
      {body()}
    </Page>
  );
}

function CenterDetailBody({ center, accent }: { center: LocatedCenter; accent: string }) {
  const t = useT();
  // Either form of the hours is enough to show their block, with openHours handed to the table as
  // the fallback. A center that has only an hoursNote gets no block, so the note is not shown.
  const { weekHours, openHours, hoursNote } = center;

  return (
    <FrameScroll contentStyle={styles.body}>
      <CenterHeading center={center} />
      <CenterAddressCard center={center} accent={accent} />
      {weekHours || openHours ? (
        <TitledBlock title={t('Ажиллах цаг')}>
          <WeekHoursTable weekHours={weekHours} note={hoursNote} fallback={openHours} />
        </TitledBlock>
      ) : null}
      <TitledBlock title={t('Хүлээн авах материал ба үнэ')}>
        <RateRows ids={center.acceptedMaterials} />
      </TitledBlock>
      <CenterButtons center={center} accent={accent} />
    </FrameScroll>
  );
}

function TitledBlock({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={TYPE.sectionHeader}>
        {title}
      </Text>
      <Card>{children}</Card>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 18, padding: 16 },
  section: { gap: 8 },
});
