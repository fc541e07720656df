import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useParam } from '@/core/navigation/use-param';
import { Card, Divider, IconBadge, RichText } from '@/design-system';
import { font, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import { CLOSING_LINE } from '@/dictionary/operator/policies';
import { Expander } from '@/features/public/expander';
import { PublicPage } from '@/features/public/public-page';
import { textStyles } from '@/features/public/text-styles';
import { Reveal } from '@/widgets/frames/reveal';

import { POLICY_SECTIONS, type PolicySection } from './policy-sections';

/** The four policies, one open at a time. A link's `section` names the one to start with. */
export function PolicyPage() {
  const t = useT();
  const linked = useParam('section');
  const [opened, setOpened] = useState<PolicySection | undefined>(
    POLICY_SECTIONS.find(({ id }) => id === linked) ?? POLICY_SECTIONS[0],
  );
  const [toggled, setToggled] = useState(false);

  function toggle(section: PolicySection) {
    setOpened(section === opened ? undefined : section);
    setToggled(true);
  }

  return (
    <PublicPage title={t('Бодлого, журам')}>
      <View style={styles.lead}>
        <Text style={styles.title}>{t('Бодлого, журам')}</Text>
        <Text style={textStyles.paragraph}>
          {t(
            'Платформыг ашиглах дүрэм, таны мэдээллийг хэрхэн хамгаалдаг, маргаан хэрхэн шийдэгддэг тухай.',
          )}
        </Text>
      </View>
      {POLICY_SECTIONS.map((section) => (
        // Closing a long card above pulls this one's head off the screen.
        <Reveal key={section.id} on={toggled ? section === opened : null}>
          <PolicyCard
            section={section}
            open={section === opened}
            onToggle={() => toggle(section)}
          />
        </Reveal>
      ))}
      <Text style={styles.footer}>{t(CLOSING_LINE.mn)}</Text>
    </PublicPage>
  );
}

interface PolicyCardProps {
  section: PolicySection;
  open: boolean;
  onToggle: () => void;
}

function PolicyCard({ section, open, onToggle }: PolicyCardProps) {
  const t = useT();

  return (
    <Card flush>
      <Expander open={open} onToggle={onToggle}>
        <IconBadge icon={section.icon} accent={section.accent} iconSize={19} radius={RADIUS.md} />
        <View style={styles.texts}>
          <Text style={textStyles.cardTitle}>{t(section.title)}</Text>
          <Text style={textStyles.small}>{t(section.summary)}</Text>
        </View>
      </Expander>
      {open ? (
        <>
          <Divider />
          <RichText style={[textStyles.paragraph, styles.body]} boldStyle={textStyles.strong}>
            {t(section.body)}
          </RichText>
        </>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  lead: { gap: 6, marginVertical: SP.xs },
  title: font(26, '800', TOKENS.ink, { letterSpacing: -0.6 }),
  texts: { flex: 1, gap: 2 },
  body: { padding: 14 },
  footer: { ...TYPE.hint, marginTop: SP.sm, textAlign: 'center' },
});
