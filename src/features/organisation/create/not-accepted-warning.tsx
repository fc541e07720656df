import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { SecondaryButton } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';

import type { CenterChoice } from './use-center-choice';

/**
 * Names the selected materials that the chosen center does not buy, and offers to take them out.
 */
export function NotAcceptedWarning({
  choice,
  onDrop,
}: {
  choice: CenterChoice;
  onDrop: () => void;
}) {
  const t = useT();
  const { chosen, notAccepted } = choice;
  if (notAccepted.length === 0) return null;

  return (
    <View style={styles.box}>
      <Text style={styles.title}>
        {`${chosen?.centerName || t('Сонгосон цэг')} ${t('дараахыг авдаггүй')}`}
      </Text>
      <Text style={TYPE.medium}>{notAccepted.map(({ name }) => name).join(', ')}</Text>
      <Text style={TYPE.proseSm}>
        {t(
          'Хэвээр үлдээвэл энэ цэг захиалгыг авахгүй байж магадгүй. Хасвал үлдсэн зүйлсээ энэ цэгт тушаана.',
        )}
      </Text>
      <SecondaryButton size="sm" onPress={onDrop} style={styles.button}>
        {t('Эдгээрийг захиалгаас хасах')}
      </SecondaryButton>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 6, padding: 14, borderRadius: RADIUS.md, backgroundColor: TOKENS.amberSoft },
  title: { ...TYPE.strongSm, color: TOKENS.amber },
  button: { marginTop: SP.xs, backgroundColor: TOKENS.card },
});
