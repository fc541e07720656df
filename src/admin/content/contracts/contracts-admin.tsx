import { use } from 'react';
import { Text } from 'react-native';

import { AdminListScreen, AdminReadOnlyContext, TEXT } from '@/admin/kit';
import { errorMessage } from '@/core/backend/error-message';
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
          <ErrorNote>{contracts.error ? t(errorMessage(contracts.error)) : null}</ErrorNote>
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
