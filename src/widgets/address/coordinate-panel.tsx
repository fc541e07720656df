import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LatLng } from '@/core/geo';
import { useT } from '@/core/language/use-t';
import { TextField, TextLink } from '@/design-system';
import { LabelledField } from '@/design-system/form-kit/labelled-field';
import { TOKENS } from '@/design-system/theme';
import type { CoordinateTexts } from '@/domain/addresses/picked-address';

interface CoordinatePanelProps {
  texts: CoordinateTexts;
  /** Shown in the fields while they are empty. */
  example: LatLng;
  onChange: (texts: CoordinateTexts) => void;
}

/** A link that unfolds two fields for typing a point. */
export function CoordinatePanel({ texts, example, onChange }: CoordinatePanelProps) {
  const t = useT();
  const [open, setOpen] = useState(false);

  const field = (axis: keyof LatLng, label: string) => (
    <LabelledField label={label} style={styles.field}>
      <TextField
        label={label}
        keyboardType="numeric"
        returnKeyType="done"
        placeholder={example[axis].toFixed(5)}
        value={texts[axis]}
        onChangeText={(text) => onChange({ ...texts, [axis]: text })}
      />
    </LabelledField>
  );

  return (
    <>
      <TextLink
        label={open ? t('Координат оруулахыг хаах') : t('Координатаа гараар оруулах')}
        color={TOKENS.blue}
        size={12.5}
        onPress={() => setOpen(!open)}
        style={styles.link}
      />
      {open ? (
        <View style={styles.fields}>
          {field('lat', t('Өргөрөг'))}
          {field('lng', t('Уртраг'))}
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  fields: { flexDirection: 'row', gap: 10 },
  field: { flex: 1 },
});
