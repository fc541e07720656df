import { AdminBtn, ButtonRow } from '@/admin/kit';
import { useT } from '@/core/language/use-t';

interface SaveButtonsProps {
  onSave: () => void;
  onCancel: () => void;
  saveDisabled?: boolean;
}

export function SaveButtons({ onSave, onCancel, saveDisabled }: SaveButtonsProps) {
  const t = useT();

  return (
    <ButtonRow>
      <AdminBtn tone="coral" disabled={saveDisabled} onPress={onSave}>
        {t('Хадгалах')}
      </AdminBtn>
      <AdminBtn tone="ghost" onPress={onCancel}>
        {t('Болих')}
      </AdminBtn>
    </ButtonRow>
  );
}
