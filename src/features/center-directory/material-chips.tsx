/*
 * Renders accepted materials as a horizontally scrolling row of chips, resolving names through the
 * map that the caller passes in.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ScrollArea } from '@/design-system';
import { font, RADIUS, TOKENS } from '@/design-system/theme';
import type { MaterialsById } from '@/domain/materials/use-material-map';
import { AcceptedMaterialMark } from '@/widgets/centers/accepted-material-mark';

/** What a center buys, as one row that scrolls from edge to edge of its card. */
export function MaterialChips({ ids, byId }: { ids: readonly string[]; byId: MaterialsById }) {
  // Without this, the scroll area's bottom padding would still take up room in the card.
  if (ids.length === 0) return null;

  // The id serves as the key, so ids must not repeat. An id that byId does not know is shown as it
  // is. The side padding belongs to the scrolled content, not to the area around it, so chips can
  // slide up to the card's edges.
  return (
    <ScrollArea horizontal contentContainerStyle={styles.row}>
      {ids.map((id, index) => (
        <View key={id} style={styles.chip}>
          <AcceptedMaterialMark id={id} index={index} byId={byId} size={18} />
          <Text style={styles.name}>{byId.get(id)?.name ?? id}</Text>
        </View>
      ))}
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  row: { gap: 6, paddingHorizontal: 14, paddingBottom: 12 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingVertical: 4,
    paddingLeft: 6,
    paddingRight: 10,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.bg,
  },
  name: font(12),
});
