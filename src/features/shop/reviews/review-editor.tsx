import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { CompactButton, HStack, StarRating, Tap, TextField, useBusy } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import { MAX_COMMENT_LENGTH } from '@/domain/comments/records';

import type { OwnReview } from './use-own-review';

/** The stars and the comment of the account's own review. */
export function ReviewEditor({ review, accentFg }: { review: OwnReview; accentFg: string }) {
  const t = useT();
  const { text, disabled } = useBusy(t('Хадгалах'), {
    busy: review.busy,
    busyLabel: t('Хадгалж байна…'),
    disabled: review.score < 1,
  });

  return (
    <View style={styles.editor}>
      <StarRating value={review.score} onPick={review.setScore} size={24} gap={SP.sm} />
      <TextField
        multiline
        value={review.text}
        onChangeText={review.setText}
        placeholder={t('Сэтгэгдэл (заавал биш)')}
        maxLength={MAX_COMMENT_LENGTH}
        style={styles.comment}
      />
      <HStack gap={SP.sm} align="stretch">
        <Tap
          disabled={disabled}
          onPress={() => void review.save()}
          style={[styles.save, { backgroundColor: disabled ? TOKENS.chipBg : accentFg }]}
        >
          <Text style={[TYPE.strong, { color: disabled ? TOKENS.inkSubtle : TOKENS.onBrand }]}>
            {text}
          </Text>
        </Tap>
        {review.exists ? (
          <CompactButton label={t('Болих')} onPress={() => review.setEditing(false)} />
        ) : null}
      </HStack>
    </View>
  );
}

const styles = StyleSheet.create({
  editor: { gap: 10 },
  comment: { minHeight: 72 },
  save: {
    flex: 1,
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.md,
  },
});
