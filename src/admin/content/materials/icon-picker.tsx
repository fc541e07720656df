import { memo, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AdminInput, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useStable } from '@/core/use-stable';
import { HStack, ScrollArea, Tap } from '@/design-system';
import { ICON_COMPONENTS, type IconKey } from '@/design-system/material-icons/glyphs';
import { isEmoji, looksLikeIconKey } from '@/design-system/material-icons/icon-choice';
import { searchIconGroups } from '@/design-system/material-icons/icon-groups';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';
import { MaterialIcon } from '@/widgets/materials/material-icon';

import type { MaterialDraft } from './material-rules';

// prettier-ignore
const EMOJI_SHORTCUTS = ['📱', '💻', '📺', '🫙', '🍾', '🥫', '🔋', '🛞', '📄', '🔩', '🥉', '🥈', '📦', '📠', '🧩'];

interface IconPickerProps {
  /** The material as typed, from whose name the preview infers an icon while none is chosen. */
  material: MaterialDraft & { matId: string };
  onChange: (icon: string) => void;
  query: string;
  onQuery: (query: string) => void;
}

/** A material's own icon: an emoji, or a key of the catalogue. */
export function IconPicker({ material, onChange, query, onQuery }: IconPickerProps) {
  const t = useT();
  const { icon } = material;
  const toggle = useStable((pressed: string) => onChange(pressed === icon ? '' : pressed));
  const named = looksLikeIconKey(icon) ? `${icon} (icon)` : icon;

  return (
    <View style={styles.picker}>
      <HStack justify="space-between">
        <Text style={TEXT.label}>{t('Icon (заавал биш)')}</Text>
        <MaterialIcon material={material} size={32} />
      </HStack>
      <Text style={TEXT.hint}>{t('Emoji sticker эсвэл Lucide icon сонгож болно.')}</Text>
      <HStack wrap gap={6}>
        {EMOJI_SHORTCUTS.map((emoji) => (
          <IconChip key={emoji} icon={emoji} chosen={emoji === icon} onPress={toggle}>
            <Text allowFontScaling={false} style={styles.emoji}>
              {emoji}
            </Text>
          </IconChip>
        ))}
      </HStack>
      <AdminInput
        maxLength={64}
        placeholder={t('Эсвэл emoji оруул…')}
        value={icon}
        onChangeText={onChange}
      />
      {icon ? <Text style={TEXT.hint}>{isEmoji(icon) ? t('Emoji сонгосон') : named}</Text> : null}
      <AdminInput
        placeholder={t('Icon хайх — шил, батарей, Battery…')}
        value={query}
        onChangeText={onQuery}
      />
      <Catalogue query={query} icon={icon} onPress={toggle} />
    </View>
  );
}

interface CatalogueProps {
  query: string;
  icon: string;
  onPress: (icon: string) => void;
}

/** Memoised, as each glyph is: there are some two hundred, and the form renders on every keystroke. */
const Catalogue = memo(function Catalogue({ query, icon, onPress }: CatalogueProps) {
  const t = useT();
  const groups = searchIconGroups(query);
  if (groups.length === 0) return <Text style={TEXT.prose}>{t('Таарсан icon алга.')}</Text>;

  return (
    <ScrollArea nestedScrollEnabled style={styles.panel} contentContainerStyle={styles.groups}>
      {groups.map(({ title, keys }) => (
        <View key={title} style={styles.group}>
          <Text style={TEXT.labelStrong}>{t(title)}</Text>
          <HStack wrap gap={6}>
            {keys.map((key) => (
              <GlyphChip key={key} icon={key} chosen={key === icon} onPress={onPress} />
            ))}
          </HStack>
        </View>
      ))}
    </ScrollArea>
  );
});

interface ChipProps {
  icon: string;
  chosen: boolean;
  onPress: (icon: string) => void;
}

const GlyphChip = memo(function GlyphChip(chip: ChipProps & { icon: IconKey }) {
  const Glyph = ICON_COMPONENTS[chip.icon];

  return (
    <IconChip {...chip}>
      <Glyph size={18} strokeWidth={1.8} color={chip.chosen ? TOKENS.coral : TOKENS.inkMuted} />
    </IconChip>
  );
});

function IconChip({ icon, chosen, onPress, children }: ChipProps & { children: ReactNode }) {
  return (
    <Tap
      aria-label={icon}
      aria-selected={chosen}
      onPress={() => onPress(icon)}
      style={[styles.chip, chosen && styles.chosen]}
    >
      {children}
    </Tap>
  );
}

const styles = StyleSheet.create({
  picker: { gap: SP.sm },
  panel: { maxHeight: 260, borderRadius: RADIUS.md, backgroundColor: TOKENS.bg },
  groups: { gap: SP.md, padding: 10 },
  group: { gap: 6 },
  chip: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.sm,
    borderWidth: 1,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
  chosen: { borderColor: TOKENS.coral, backgroundColor: TOKENS.coralSoft },
  emoji: { fontSize: 18 },
});
