import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';

interface FieldFrameProps {
  label: string;
  hint: string;
  /** The value in force; blank when there is none. */
  current: string;
  /** The document lacks the key, so that `current` is its default. */
  isDefault?: boolean;
  children: ReactNode;
}

/** A setting's label, value in force and hint, above its control. */
export function FieldFrame({ label, hint, current, isDefault, children }: FieldFrameProps) {
  const t = useT();

  return (
    <View role="group" aria-label={label} style={styles.field}>
      {/* The chip wraps below a long label rather than cutting it off. */}
      <HStack wrap gap={6} justify="flex-end">
        <HStack gap={6} style={styles.name}>
          <Text numberOfLines={1} style={[TEXT.rowTitle, styles.shrinking]}>
            {label}
          </Text>
          {isDefault ? <Text style={TEXT.hint}>{t('(анхдагч)')}</Text> : null}
        </HStack>
        <HStack gap={SP.xs} style={styles.chip}>
          <Text style={TEXT.meta}>{t('Одоогийн:')}</Text>
          <Text
            numberOfLines={1}
            style={[TEXT.labelStrong, styles.shrinking, current ? styles.value : styles.none]}
          >
            {current || '—'}
          </Text>
        </HStack>
      </HStack>
      <Text style={TEXT.hint}>{hint}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  name: { flexGrow: 1, flexShrink: 1 },
  shrinking: { flexShrink: 1 },
  chip: {
    flexShrink: 1,
    paddingVertical: 3,
    paddingHorizontal: SP.sm,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.chipBg,
  },
  value: { color: TOKENS.ink },
  none: { color: TOKENS.inkSubtle },
});
