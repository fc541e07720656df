/*
 * Lists the buying points near the user's origin and lets them be filtered by material or seen on
 * a map. The view owns the two pieces of state, the chosen material ids and the mode; the toolbar
 * changes them, and the query, the map and the empty message read them. Cards, map, loader, error
 * and empty message share one FrameList, with the toolbar as its header, so the controls stay in
 * place whichever of them is shown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { Card, EmptyState, ErrorState, IconMapPin, Loader } from '@/design-system';
import { roleAccent, TONES } from '@/design-system/theme';
import { useOriginLocation } from '@/domain/addresses/use-origin-location';
import { centerHref, DIRECTORY_PATHS, type DirectoryRole } from '@/domain/centers/directory-paths';
import { useNearbyCenters } from '@/domain/centers/queries';
import { useMaterialMap } from '@/domain/materials/use-material-map';
import { FrameList } from '@/widgets/frames/frame-list';
import { Page } from '@/widgets/frames/page';
import type { ViewMode } from '@/widgets/maps/view-mode-switch';

import { CenterCard } from './center-card';
import { CentersMap } from './centers-map';
import { DirectoryToolbar } from './directory-toolbar';
import { IconLine } from './icon-line';

/** The directory: the buying points around the account, as cards or on a map. */
export function CentersListView({ role = 'regular' }: { role?: DirectoryRole }) {
  const t = useT();
  const { back } = useNav();
  const place = useOriginLocation();
  // The origin feeds the query and the map, the source decides whether the header explains that a
  // default location is in use, and the whole place goes to each card.
  const { origin, source } = place;
  const { materials, byId } = useMaterialMap();
  // An empty array means no filter: NoCenters then says that there are no centers around, not that
  // the filter should be changed.
  const [materialIds, setMaterialIds] = useState<string[]>([]);
  const [mode, setMode] = useState<ViewMode>('list');
  // Asked in map mode too, although the cards are hidden then. CentersMap calls the same hook with
  // the same origin and ids, so keep the two calls alike or the list and the map will show
  // different centers.
  const { centers, loading, error, retry } = useNearbyCenters({ center: origin, materialIds });
  const accent = roleAccent(role).fg;
  const detailHref = (centerId: string) => centerHref(role, centerId);

  // Fills the list's empty slot. The map check comes first because in map mode the data is emptied
  // on purpose, and the loader or the error would otherwise take the map's place.
  function inPlaceOfCards() {
    if (mode === 'map') {
      return (
        <CentersMap
          origin={origin}
          materialIds={materialIds}
          detailHref={detailHref}
          accent={accent}
          style={styles.map}
        />
      );
    }
    if (loading) return <Loader color={accent} style={styles.loader} />;
    // Reached in list mode with nothing loading. An error shows only when there are no cards;
    // centers already at hand stay on screen without it.
    return error ? <ErrorState onRetry={retry} /> : <NoCenters filtered={materialIds.length > 0} />;
  }

  // The map is shown by way of an empty list: with 12 centers found, mode "map" still passes [] as
  // data, so FrameList renders its empty component, which holds the map. Passing the centers in
  // both modes would leave the map without a slot.
  return (
    <Page
      role={role}
      title={t('Дахивар нөөцийн цэг')}
      onBack={() => back(DIRECTORY_PATHS[role].home)}
    >
      <FrameList
        contentStyle={styles.body}
        data={mode === 'list' ? centers : []}
        keyExtractor={(center) => center.centerId}
        renderItem={({ item }) => (
          <CenterCard
            center={item}
            place={place}
            byId={byId}
            href={detailHref(item.centerId)}
            accent={accent}
          />
        )}
        ListHeaderComponent={
          <View style={styles.header}>
            <DirectoryToolbar
              materials={materials}
              materialIds={materialIds}
              onFilter={setMaterialIds}
              mode={mode}
              onMode={setMode}
              accent={accent}
            />
            {source === 'default' && (
              <IconLine
                icon={IconMapPin}
                text={t('Байршил тогтоогдоогүй тул хотын төвөөс ойролцоо цэгүүдийг харуулж байна.')}
              />
            )}
          </View>
        }
        ListEmptyComponent={<View>{inPlaceOfCards()}</View>}
      />
    </Page>
  );
}

/**
 * The advice depends on the cause: with one material chosen it suggests changing the filter or
 * widening the area, with none it says that the surroundings have no registered center yet.
 */
function NoCenters({ filtered }: { filtered: boolean }) {
  const t = useT();
  const body = filtered
    ? t('Шүүлтүүрээ өөрчилж эсвэл хүрээгээ өргөжүүлж үзнэ үү.')
    : t('Таны орчинд бүртгэлтэй дахивар нөөцийн цэг одоогоор алга байна.');

  return (
    <Card style={styles.empty}>
      <EmptyState
        icon={IconMapPin}
        accent={TONES.green}
        title={t('Ойролцоо цэг олдсонгүй')}
        body={body}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12, padding: 16 },
  header: { gap: 10 },
  map: { height: 520 },
  loader: { paddingVertical: 24 },
  empty: { paddingVertical: 28, paddingHorizontal: 0 },
});
