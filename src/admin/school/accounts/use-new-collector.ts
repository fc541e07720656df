import { useStaffAction } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useFields } from '@/core/use-fields';
import { checkPassword } from '@/domain/credentials/password-rules';

import { adminCreateCollector } from '../calls';

const BLANK = { name: '', email: '', password: '' };

export function useNewCollector() {
  const t = useT();
  const { values, set, bind } = useFields(BLANK);

  const create = useStaffAction(
    async () => {
      const displayName = values.name.trim();
      const email = values.email.trim().toLowerCase();
      if (!displayName || !email) throw new Error('Нэр, и-мэйл хоёуланг нь оруулна уу.');
      const { error } = checkPassword(values.password);
      if (error) throw new Error(error);

      await adminCreateCollector({ email, password: values.password, displayName });
    },
    { done: t('Бүртгэгч үүслээ'), failed: 'Үүсгэхэд алдаа гарлаа.', onDone: () => set(BLANK) },
  );

  return { bind, create };
}
