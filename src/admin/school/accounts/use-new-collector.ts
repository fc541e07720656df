import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useFields } from '@/core/use-fields';
import { useToast } from '@/design-system';
import { checkPassword } from '@/domain/credentials/password-rules';

import { adminCreateCollector } from '../calls';

const BLANK = { name: '', email: '', password: '' };

export function useNewCollector() {
  const t = useT();
  const toast = useToast();
  const { values, set, bind } = useFields(BLANK);

  const create = useAction(
    async () => {
      const displayName = values.name.trim();
      const email = values.email.trim().toLowerCase();
      if (!displayName || !email) throw new Error('Нэр, и-мэйл хоёуланг нь оруулна уу.');
      const { error } = checkPassword(values.password);
      if (error) throw new Error(error);

      await adminCreateCollector({ email, password: values.password, displayName });
      toast.success(t('Бүртгэгч үүслээ'));
    },
    'Үүсгэхэд алдаа гарлаа.',
    { onDone: () => set(BLANK), onError: toast.error },
  );

  return { bind, create };
}
