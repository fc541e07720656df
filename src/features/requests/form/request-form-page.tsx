import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { CheckRow, FieldLock, IconReceipt, NoteBlock, PrimaryButton } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import { FrameScroll } from '@/widgets/frames/frame-scroll';
import { Page } from '@/widgets/frames/page';

import { HeaderPill } from './header-pill';
import type { RequestForm } from './use-request-form';

interface RequestFormPageProps {
  title: string;
  sendLabel: string;
  form: RequestForm;
  accent: Accent;
  children: ReactNode;
}

/** The page of a request form: its fields, closed by the terms, the error and the send button. */
export function RequestFormPage({
  title,
  sendLabel,
  form,
  accent,
  children,
}: RequestFormPageProps) {
  const t = useT();
  const { go, back } = useNav();
  const listLink = (
    <HeaderPill
      label={t('Хүсэлтүүд')}
      icon={<IconReceipt size={16} color={accent.fg} />}
      accent={accent}
      onPress={() => go(form.listPath)}
    />
  );

  return (
    <Page title={title} onBack={back} action={listLink}>
      <FrameScroll contentStyle={styles.body}>
        <FieldLock locked={form.submitting} style={styles.fields}>
          {children}
          {form.tosAccepted ? null : (
            <CheckRow
              checked={form.tosChecked}
              color={accent.fg}
              onPress={() => form.setTosChecked(!form.tosChecked)}
              style={[styles.terms, form.tosChecked && { borderColor: accent.fg }]}
            >
              {t('Үйлчилгээний нөхцөлийг зөвшөөрч байна')}
            </CheckRow>
          )}
        </FieldLock>
        {form.error ? (
          <NoteBlock tone="red">
            <Text style={styles.error}>{form.error}</Text>
          </NoteBlock>
        ) : null}
        <PrimaryButton
          accent={accent.fg}
          busy={form.submitting}
          busyLabel={t('Илгээж байна…')}
          disabled={!form.canSubmit}
          onPress={form.submit}
        >
          {sendLabel}
        </PrimaryButton>
      </FrameScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: SP.xxl, padding: SP.xl },
  fields: { gap: SP.xxl },
  terms: {
    padding: 14,
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  error: { ...TYPE.muted, color: TOKENS.red },
});
