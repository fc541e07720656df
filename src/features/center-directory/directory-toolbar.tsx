/*
 * Lays out the material filter beside the switch between list and map. It holds no state: the
 * chosen ids and the mode come from the parent, and changes go back through onFilter and onMode.
 */
import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { SelectField } from '@/design-system';
import type { Material } from '@/domain/materials/records';
import { ViewModeSwitch, type ViewMode } from '@/widgets/maps/view-mode-switch';
import { MaterialIcon } from '@/widgets/materials/material-icon';

interface DirectoryToolbarProps {
  materials: readonly Material[];
  materialIds: string[];
  onFilter: (materialIds: string[]) => void;
  mode: ViewMode;
  onMode: (mode: ViewMode) => void;
  accent: string;
}

/** The directory's material filter, and its switch between list and map. */
export function DirectoryToolbar(props: DirectoryToolbarProps) {
  const { materials, materialIds, onFilter, mode, onMode, accent } = props;
  const t = useT();
  // The index goes to MaterialIcon along with the material, so the order of materials is an input
  // to the icons as well as to the options.
  const options = materials.map((material, index) => ({
    id: material.matId,
    label: material.name,
    leading: <MaterialIcon material={material} index={index} size={28} />,
  }));

  // The filter is left out while there are no materials to offer, such as before they have loaded;
  // the mode switch is there regardless.
  return (
    <View style={styles.toolbar}>
      {options.length > 0 && (
        <SelectField
          multiple
          title={t('Материалаар шүүх')}
          emptyLabel={t('Бүх материал')}
          clearLabel={t('Бүх материал')}
          countNoun={t('материал')}
          options={options}
          value={materialIds}
          onChange={onFilter}
          accent={accent}
          style={styles.filter}
        />
      )}
      <ViewModeSwitch compact mode={mode} onChange={onMode} accent={accent} style={styles.modes} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Where both do not fit, the switch drops to a line of its own rather than cut the filter's text.
  toolbar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  filter: { flexGrow: 4, height: 46, gap: 4, paddingLeft: 8, paddingRight: 4 },
  modes: { flexGrow: 1 },
});
