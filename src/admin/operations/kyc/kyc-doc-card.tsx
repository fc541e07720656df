import { StyleSheet, Text } from 'react-native';

import { ACard, SignedPhoto, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { isWebAddress } from '@/core/uploads/object-storage';
import { HStack, IconExternal, IconFileText, StatusPill } from '@/design-system';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';
import { KYC_DOC_STATUS, kycDocLabel } from '@/domain/membership/kyc-doc-labels';
import type { KycDoc } from '@/domain/membership/records';

/** One uploaded document: its picture, which opens the file, and how its review stands. */
export function KycDocCard({ doc }: { doc: KycDoc }) {
  const t = useT();
  const name = t(kycDocLabel(doc.docType));
  const { label, tone } = KYC_DOC_STATUS[doc.status];
  // Applicants write this field themselves, so a web address in it could lead staff anywhere.
  const storageKey = isWebAddress(doc.fileUrl) ? undefined : doc.fileUrl;

  return (
    <ACard pad={0}>
      <SignedPhoto photoKey={storageKey} label={`${t('Нээх')}: ${name}`} style={styles.picture}>
        <HStack gap={SP.xs} style={styles.tag}>
          <IconExternal size={12} color={TOKENS.onBrand} />
          <Text style={[TEXT.meta, styles.tagText]}>{t('Нээх')}</Text>
        </HStack>
      </SignedPhoto>
      <HStack gap={SP.sm} style={styles.caption}>
        <IconFileText size={16} color={TOKENS.inkMuted} />
        <Text style={[TEXT.rowTitle, styles.name]}>{name}</Text>
        <StatusPill dot tone={tone} style={styles.pill}>
          {t(label)}
        </StatusPill>
      </HStack>
    </ACard>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 220, borderRadius: 0, backgroundColor: '#E8E5DD' },
  tag: {
    position: 'absolute',
    top: 10,
    right: 10,
    paddingVertical: SP.xs,
    paddingHorizontal: SP.sm,
    borderRadius: RADIUS.pill,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  tagText: { color: TOKENS.onBrand },
  caption: { paddingVertical: SP.md, paddingHorizontal: 14 },
  name: { flex: 1 },
  pill: { alignSelf: 'center' },
});
