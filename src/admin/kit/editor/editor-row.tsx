import { use, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { HStack, IconEdit, Picture, type IconComponent } from '@/design-system';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';

import { AdminBtn } from '../controls/admin-btn';
import { TogglePill } from '../controls/toggle-pill';
import { ButtonRow, ListRow } from '../lists/list-row';
import { AdminReadOnlyContext } from '../read-only';
import { TEXT } from '../text';

/** What a memoised row is given. All three are stable. */
export type RowHandlers<Row> = Record<'onSwitch' | 'onEdit' | 'onDelete', (row: Row) => void>;

interface EditorRowProps {
  /** The thumbnail; `icon` stands in without one. */
  imageUrl?: string;
  icon: IconComponent;
  title: string;
  meta: string;
  onEdit?: () => void;
  onDelete: () => void;
  /** `RowSwitch`es, before the buttons. */
  children?: ReactNode;
}

/** One record in an editor's list. */
export function EditorRow({
  imageUrl,
  icon: Glyph,
  title,
  meta,
  onEdit,
  onDelete,
  children,
}: EditorRowProps) {
  const t = useT();

  return (
    <ListRow>
      <HStack gap={10}>
        <Picture
          uri={imageUrl}
          fallback={<Glyph size={17} color={TOKENS.inkMuted} />}
          style={styles.thumbnail}
        />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={TEXT.rowTitle}>
            {title}
          </Text>
          <Text style={TEXT.meta}>{meta}</Text>
        </View>
      </HStack>
      <ButtonRow>
        {children}
        {/* The two wrap together, so that Delete never stands alone under the pills. */}
        <HStack gap={SP.sm}>
          {onEdit ? (
            <AdminBtn tone="ghost" size="sm" leadingIcon={IconEdit} onPress={onEdit}>
              {t('Засах')}
            </AdminBtn>
          ) : null}
          <AdminBtn tone="red" size="sm" onPress={onDelete}>
            {t('Устгах')}
          </AdminBtn>
        </HStack>
      </ButtonRow>
    </ListRow>
  );
}

/** A pill that changes a stored record at once, and so is disabled in a read-only frame. */
export function RowSwitch({ disabled, ...pill }: ComponentProps<typeof TogglePill>) {
  const readOnly = use(AdminReadOnlyContext);
  return <TogglePill {...pill} disabled={disabled || readOnly} />;
}

const styles = StyleSheet.create({
  thumbnail: { width: 34, height: 34, borderRadius: RADIUS.sm },
  texts: { flex: 1, gap: 2 },
});
