import { AdminBtn } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { IconCheck } from '@/design-system';

interface ApproveButtonProps {
  busy: boolean;
  onPress: () => void;
  size?: 'sm';
  disabled?: boolean;
}

export function ApproveButton(props: ApproveButtonProps) {
  const t = useT();

  return (
    <AdminBtn {...props} busyLabel="..." tone="green" leadingIcon={IconCheck} label={t('Батлах')}>
      {t('Батлах')}
    </AdminBtn>
  );
}
