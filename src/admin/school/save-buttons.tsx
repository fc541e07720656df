import { AdminBtn, ButtonRow, SaveBtn } from '@/admin/kit';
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
      <SaveBtn disabled={saveDisabled} onPress={onSave} />
      <AdminBtn tone="ghost" onPress={onCancel}>
        {t('Болих')}
      </AdminBtn>
    </ButtonRow>
  );
}
