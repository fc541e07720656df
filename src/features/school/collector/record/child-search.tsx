import { StyleSheet, Text, View } from 'react-native';

import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import {
  HStack,
  IconButton,
  IconChevronRight,
  IconSearch,
  InlineNote,
  SecondaryButton,
  Tap,
  TextField,
} from '@/design-system';
import { COLLECTOR_ACCENT, RADIUS, SP, TOKENS } from '@/design-system/theme';
import type { ChildMatch } from '@/domain/school/calls';
import { usePupilSearch } from '@/domain/school/use-pupil-search';
import { schoolStyles } from '@/widgets/school/styles';

import { TitledCard } from '../../titled-card';
import type { Pupil } from './use-recording';

interface ChildSearchProps {
  onPick: (pupil: Pupil) => void;
  onRegister: () => void;
}

/** Finds the pupil, or offers to register one who has no account. A single match is taken at once. */
export function ChildSearch({ onPick, onRegister }: ChildSearchProps) {
  const t = useT();
  const { text, setText, search, busy, error, results, foundNobody } = usePupilSearch({
    onDone([pupil, ...others]) {
      if (pupil && others.length === 0) onPick(pupil);
    },
  });

  return (
    <TitledCard
      title={t('Сурагчаа олох')}
      text={t('Хувийн код, нэвтрэх нэр эсвэл нэрээр хайна. QR уншсан бол энэ алхам алгасагдана.')}
    >
      <HStack gap={SP.sm}>
        <TextField
          placeholder={t('Код эсвэл нэр')}
          autoCapitalize="none"
          returnKeyType="search"
          value={text}
          onChangeText={setText}
          onSubmitEditing={search}
          style={schoolStyles.fill}
        />
        <IconButton
          icon={IconSearch}
          label={t('Хайх')}
          size={44}
          iconSize={18}
          radius={RADIUS.md}
          color={TOKENS.onBrand}
          background={COLLECTOR_ACCENT.fg}
          disabled={busy}
          onPress={search}
          style={busy ? styles.searching : undefined}
        />
      </HStack>
      <InlineNote>{error}</InlineNote>
      {foundNobody && !busy ? (
        <>
          <Text style={schoolStyles.text}>
            {t('Ийм сурагч олдсонгүй. Кодыг нь дахин шалгана уу.')}
          </Text>
          <SecondaryButton size="md" onPress={onRegister}>
            {t('Шинээр бүртгэх')}
          </SecondaryButton>
        </>
      ) : null}
      {results.map((pupil) => (
        <MatchRow key={pupil.uid} pupil={pupil} onPress={() => onPick(pupil)} />
      ))}
    </TitledCard>
  );
}

function MatchRow({ pupil, onPress }: { pupil: ChildMatch; onPress: () => void }) {
  return (
    <Tap onPress={onPress} style={[styles.match, schoolStyles.divided]}>
      <View style={schoolStyles.column}>
        <Text numberOfLines={1} style={schoolStyles.name}>
          {pupil.displayName}
        </Text>
        <Text numberOfLines={1} style={schoolStyles.detail}>
          {dotted(pupil.childCode, pupil.school, pupil.className)}
        </Text>
      </View>
      <IconChevronRight size={16} color={TOKENS.inkSubtle} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  searching: { opacity: 0.7 },
  match: { flexDirection: 'row', alignItems: 'center', gap: SP.sm, paddingTop: 10 },
});
