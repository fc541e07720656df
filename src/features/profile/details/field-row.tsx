import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { Address } from '@/core/identity/account';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { HStack, IconMapPin, InlineNote, type IconComponent } from '@/design-system';
import { font, SP, TOKENS, TYPE } from '@/design-system/theme';
import { Reveal } from '@/widgets/frames/reveal';

import { LinkRow } from '../rows';

interface LabelledRowProps {
  icon?: IconComponent;
  label: string;
  children?: ReactNode;
}

/** A row of a card with a small label over its content. */
export function LabelledRow({ icon: Glyph, label, children }: LabelledRowProps) {
  return (
    <View style={styles.row}>
      <HStack gap={6}>
        {Glyph ? <Glyph size={13} color={TOKENS.inkMuted} /> : null}
        <Text style={TYPE.caption}>{label}</Text>
      </HStack>
      {children}
    </View>
  );
}

interface FieldRowProps extends LabelledRowProps {
  value: string | undefined;
  /** Shows the children in place of the value. */
  editing?: boolean;
  /** Untranslated. */
  error?: string;
  /** Scrolls the row into view on each new value. */
  revealOn?: unknown;
}

/** A labelled value, or the input that edits it. */
export function FieldRow({ value, editing, error, revealOn, children, ...field }: FieldRowProps) {
  const t = useT();

  return (
    <Reveal on={revealOn}>
      <LabelledRow {...field}>
        {editing ? (
          children
        ) : (
          <Text style={value ? styles.value : styles.empty}>{value || '—'}</Text>
        )}
        <InlineNote>{error ? t(error) : null}</InlineNote>
      </LabelledRow>
    </Reveal>
  );
}

/** A saved address, which has a screen of its own. */
export function AddressRow({ label, address }: { label: string; address?: Address }) {
  const t = useT();
  const { go } = useNav();

  return (
    <LinkRow
      icon={IconMapPin}
      label={label}
      sub={address?.formatted || t('Тохируулаагүй')}
      onPress={() => go('/profile/address')}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: 6, paddingVertical: SP.md, paddingHorizontal: 14 },
  value: font(14.5, '500'),
  empty: font(14.5, '400', TOKENS.inkSubtle),
});
