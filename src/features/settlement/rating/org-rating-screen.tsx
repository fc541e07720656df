import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Chip, HStack, PrimaryButton, StarRating, TextField } from '@/design-system';
import { RADIUS, roleAccent, SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import type { PartyRole } from '@/domain/settlement/links';
import { SectionLabel } from '@/features/settlement/captions';
import { ActionFrame } from '@/widgets/frames/action-frame';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

import { RatedParty } from './rated-party';
import { PRAISES } from './rating-comment';
import { useRatingForm } from './use-rating-form';

const SCORE_LABELS = ['Сэтгэл хангалуун бус', 'Тааруу', 'Дунд зэрэг', 'Сайн', 'Маш сайн'];

interface OrgRatingScreenProps {
  verifId?: string;
  /** Taken from the link unchecked: the server refuses an unknown scope. */
  scope: string;
  raterRole: PartyRole;
}

/** Either side of a credited settlement rates the other. */
export function OrgRatingScreen({ verifId, ...props }: OrgRatingScreenProps) {
  const t = useT();
  if (verifId) return <RatingForm key={verifId} verifId={verifId} {...props} />;
  return (
    <ActionFrame role={props.raterRole} title={t('Үнэлгээ өгөх')}>
      <ShellEmptyState text={t('Үнэлэх захиалга олдсонгүй.')} />
    </ActionFrame>
  );
}

function RatingForm({ verifId, scope, raterRole }: Required<OrgRatingScreenProps>) {
  const t = useT();
  const accent = roleAccent(raterRole);
  const { send, ...form } = useRatingForm(verifId, scope);

  return (
    <ActionFrame
      role={raterRole}
      title={t('Үнэлгээ өгөх')}
      error={send.error}
      actions={
        <PrimaryButton
          accent={accent.fg}
          busy={send.busy}
          busyLabel={t('Илгээж байна…')}
          onPress={send.run}
        >
          {t('Үнэлгээ илгээх')}
        </PrimaryButton>
      }
    >
      <RatedParty verifId={verifId} scope={scope} raterRole={raterRole} />
      <View style={styles.score}>
        <StarRating
          value={form.score}
          onPick={form.setScore}
          size={38}
          gap={SP.sm}
          color={accent.fg}
          emptyColor={TOKENS.hairlineStrong}
        />
        <Text style={[TYPE.strong, { color: accent.fg }]}>
          {t(SCORE_LABELS[form.score - 1] ?? '')}
        </Text>
      </View>

      <SectionLabel>{t('Юу таалагдсан бэ?')}</SectionLabel>
      <HStack gap={SP.sm} wrap>
        {PRAISES.map(({ id, label }) => (
          <Chip
            key={id}
            accent={accent}
            active={form.praises.includes(id)}
            onPress={() => form.togglePraise(id)}
          >
            {t(label)}
          </Chip>
        ))}
      </HStack>

      <SectionLabel>{t('Тэмдэглэл (заавал биш)')}</SectionLabel>
      <TextField
        multiline
        label={t('Тэмдэглэл (заавал биш)')}
        placeholder={t('Туршлагаа хуваалцана уу…')}
        value={form.note}
        onChangeText={form.setNote}
        style={styles.note}
      />
      <SecrecyPanel accent={accent} />
    </ActionFrame>
  );
}

function SecrecyPanel({ accent }: { accent: Accent }) {
  const t = useT();
  return (
    <HStack gap={10} align="flex-start" style={[styles.panel, { backgroundColor: accent.soft }]}>
      <View aria-hidden style={[styles.disc, { backgroundColor: accent.fg }]}>
        <Text allowFontScaling={false} style={styles.letter}>
          i
        </Text>
      </View>
      <View style={styles.texts}>
        <Text style={TYPE.strongXs}>{t('Хоёр тал нууцлалтай')}</Text>
        <Text style={styles.text}>
          {t(
            'Хоёулаа үнэлгээгээ илгээх эсвэл 7 хоног өнгөрөх хүртэл нөгөө талын үнэлгээ харагдахгүй.',
          )}
        </Text>
      </View>
    </HStack>
  );
}

const styles = StyleSheet.create({
  score: { alignItems: 'center', gap: SP.sm },
  note: { minHeight: 80 },
  panel: { padding: SP.md, borderRadius: RADIUS.md },
  disc: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.pill,
  },
  letter: { ...TYPE.boldSm, color: TOKENS.onBrand },
  texts: { flex: 1, gap: 2 },
  text: { ...TYPE.mutedXs, lineHeight: 17 },
});
