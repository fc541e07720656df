import { use } from 'react';
import { Text } from 'react-native';

import { AdminListScreen, AdminReadOnlyContext, readMessage, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { ErrorNote } from '@/design-system';

import { ContractRow } from './contract-row';
import { useSignedContracts } from './queries';
import { TemplateCard } from './template-card';

/** The text of the cooperation agreement for each audience, and every signing of it. */
export function ContractsAdmin() {
  const t = useT();
  const readOnly = use(AdminReadOnlyContext);
  const contracts = useSignedContracts();

  return (
    <AdminListScreen
      title={t('Гэрээ')}
      subtitle={t('Хамтын ажиллагааны гэрээний загвар ба байгуулсан гэрээ')}
      readOnly={readOnly}
      header={
        <>
          <TemplateCard />
          <Text accessibilityRole="header" style={TEXT.heading}>
            {t('Байгуулсан гэрээ')}
          </Text>
          <ErrorNote>{readMessage(contracts, t)}</ErrorNote>
        </>
      }
      read={contracts}
      rows={contracts.rows}
      keyOf={({ contractId }) => contractId}
      renderRow={(contract) => <ContractRow contract={contract} />}
      errorText={t('Ачаалахад алдаа гарлаа')}
      empty={t('Байгуулсан гэрээ алга.')}
    />
  );
}
