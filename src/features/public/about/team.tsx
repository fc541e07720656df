/*
 * Lists the team entries published for the site, each as a card with a picture, name and role.
 * `Team` reads the entries and picks the notice for loading, failure or an empty list, while
 * `PersonCard` draws one person. The entries' own texts are shown as published, without passing
 * through `t`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { Card, Loader, Picture } from '@/design-system';
import { font, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import { useSiteEntries } from '@/domain/site/queries';
import type { SiteEntry } from '@/domain/site/records';
import { CardsSection } from '@/features/public/cards-section';
import { textStyles } from '@/features/public/text-styles';
import { ReadFailedNote } from '@/widgets/frames/read-failed-note';

import { ABOUT } from './about-content';

/** The organisation's people, as staff publish them. */
export function Team() {
  const t = useT();
  const { entries, loading, error } = useSiteEntries('team');

  // The notices depend on the list as well as the flags. An error with entries in hand shows the
  // entries and no failure note, and the "coming soon" card waits until loading has ended without
  // an error, so it never stands in for a failed read.
  return (
    <CardsSection title={ABOUT.teamTitle} sub={ABOUT.teamHint}>
      {loading ? <Loader color={TOKENS.green} /> : null}
      {error && entries.length === 0 ? <ReadFailedNote /> : null}
      {!loading && !error && entries.length === 0 ? (
        <Card>
          <Text style={textStyles.paragraph}>{t(ABOUT.teamEmpty)}</Text>
        </Card>
      ) : null}
      {entries.map((entry) => (
        <PersonCard key={entry.entryId} person={entry} />
      ))}
    </CardsSection>
  );
}

function PersonCard({ person }: { person: SiteEntry }) {
  const { title, subtitle, extra, year, body, imageUrl } = person;
  // Destructuring a string takes its first whole character, even one stored as two code units,
  // which `title[0]` would split. " Бат" gives "Б"; a blank title gives undefined, which renders
  // as nothing.
  const [initial] = title.trim();

  return (
    <Card style={styles.card}>
      <Picture
        uri={imageUrl}
        fallback={<Text style={styles.initial}>{initial}</Text>}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text testID="team-member" style={textStyles.cardTitle}>
          {title}
        </Text>
        {subtitle ? <Text style={styles.role}>{subtitle}</Text> : null}
        {extra ? <Text style={styles.extra}>{dotted(extra, year?.toString())}</Text> : null}
        {body ? <Text style={textStyles.small}>{body}</Text> : null}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: SP.md },
  picture: { width: 52, height: 52, borderRadius: RADIUS.md, backgroundColor: TOKENS.greenSoft },
  initial: font(20, '700', TOKENS.green),
  texts: { flex: 1, justifyContent: 'center', gap: 2 },
  role: { ...TYPE.strongXs, color: TOKENS.green },
  extra: { ...TYPE.mutedXs, color: TOKENS.inkSubtle },
});
