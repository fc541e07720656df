import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ListRow, TEXT } from '@/admin/kit';
import { mnYearMonthDay } from '@/core/format/dates';
import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { useR2Url } from '@/core/uploads/use-r2-url';
import { HStack, IconFileText, Picture } from '@/design-system';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';
import type { Contract } from '@/domain/membership/records';

import { TEMPLATE_AUDIENCES } from './template-rules';

export const ContractRow = memo(function ContractRow({ contract }: { contract: Contract }) {
  const t = useT();
  const { userUid, userType, version, signedAt, signatureUrl } = contract;
  const signature = useR2Url(signatureUrl);
  const signer = TEMPLATE_AUDIENCES.find(({ value }) => value === userType);

  return (
    <ListRow>
      <HStack gap={SP.md}>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[TEXT.rowTitle, styles.uid]}>
            {userUid}
          </Text>
          <Text style={TEXT.meta}>
            {dotted(
              signer ? t(signer.label) : userType,
              `v${version}`,
              signedAt ? mnYearMonthDay(signedAt) : '—',
            )}
          </Text>
        </View>
        <Picture
          uri={signature}
          label={t('Гарын үсэг')}
          fit="contain"
          fallback={<IconFileText size={18} color={TOKENS.inkSubtle} />}
          style={styles.signature}
        />
      </HStack>
    </ListRow>
  );
});

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2 },
  uid: { fontFamily: 'monospace' },
  signature: {
    width: 84,
    height: 40,
    borderRadius: RADIUS.sm,
    borderWidth: 0.5,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
});
