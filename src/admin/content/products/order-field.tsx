import { AdminField, NumStepper } from '@/admin/kit';
import { exactNumber } from '@/core/format/decimal';
import { useT } from '@/core/language/use-t';

interface OrderFieldProps {
  value: string;
  onChangeText: (text: string) => void;
}

/** A blank order shows as 0, and stays blank until the stepper is used. */
export function OrderField({ value, onChangeText }: OrderFieldProps) {
  const t = useT();

  return (
    <AdminField label={t('Эрэмбэ')}>
      <NumStepper
        subject={t('Эрэмбэ')}
        min={0}
        value={exactNumber(value)}
        onChange={(order) => onChangeText(String(order))}
      />
    </AdminField>
  );
}
