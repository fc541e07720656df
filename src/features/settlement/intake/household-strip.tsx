import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Avatar, Card } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';

/** Who has walked in. */
export function HouseholdStrip({ name, phone }: { name?: string; phone?: string }) {
  const t = useT();
  return (
    <Card style={styles.strip}>
      <Avatar tone="coral" size={40} initials={(name || '?').slice(0, 2)} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={TYPE.heading}>
          {name || t('Хэрэглэгч')}
        </Text>
        {phone ? <Text style={TYPE.mutedSm}>{phone}</Text> : null}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: SP.md },
  texts: { flex: 1, gap: 2 },
});
