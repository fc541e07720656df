import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import {
  HStack,
  IconBadge,
  IconButton,
  IconChevronRight,
  IconMapPin,
  IconX,
  Tap,
} from '@/design-system';
import { ORG_ACCENT, RADIUS, SP, TOKENS } from '@/design-system/theme';
import { OpenNowBadge } from '@/widgets/hours/open-now-badge';
import { FormLabel } from '@/widgets/pickers/form-label';
import { pickerStyles } from '@/widgets/pickers/picker-styles';

import { CenterChooser } from './center-chooser';
import type { CenterChoice } from './use-center-choice';

/** The optional choice of a buying point: one row, which opens into a map and a list. */
export function CenterField({ choice }: { choice: CenterChoice }) {
  const t = useT();
  const [open, setOpen] = useState(false);

  return (
    <View>
      <FormLabel hint={t('Заавал биш')}>{t('Дахивар нөөцийн цэг')}</FormLabel>
      {open ? (
        <CenterChooser choice={choice} onClose={() => setOpen(false)} />
      ) : (
        <ChoiceRow choice={choice} onOpen={() => setOpen(true)} />
      )}
    </View>
  );
}

function ChoiceRow({ choice, onOpen }: { choice: CenterChoice; onOpen: () => void }) {
  const t = useT();
  const { chosen } = choice;

  return (
    <HStack style={[pickerStyles.box, chosen && styles.chosen]}>
      <Tap onPress={onOpen} style={[pickerStyles.row, pickerStyles.fill, styles.row]}>
        <IconBadge
          icon={IconMapPin}
          color={ORG_ACCENT.fg}
          background={chosen ? TOKENS.card : ORG_ACCENT.soft}
          radius={RADIUS.md}
        />
        <View style={pickerStyles.fill}>
          <Text numberOfLines={1} style={pickerStyles.title}>
            {chosen ? chosen.centerName : t('Аль ч цэг болно')}
          </Text>
          <HStack wrap gap={6}>
            <Text style={pickerStyles.detail}>
              {chosen ? t('Сонгосон цэг') : t('Дарж тодорхой цэг сонгож болно')}
            </Text>
            <OpenNowBadge weekHours={choice.weekHours} />
          </HStack>
        </View>
        {chosen ? null : <IconChevronRight size={16} color={TOKENS.inkSubtle} />}
      </Tap>
      {chosen ? (
        <IconButton
          icon={IconX}
          label={t('Цэвэрлэх')}
          onPress={() => choice.choose(null)}
          style={styles.clear}
        />
      ) : null}
    </HStack>
  );
}

const styles = StyleSheet.create({
  chosen: { borderColor: ORG_ACCENT.fg, backgroundColor: ORG_ACCENT.soft },
  row: { paddingVertical: SP.md },
  clear: { marginLeft: -SP.sm, marginRight: SP.xs },
});
