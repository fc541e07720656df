import { useState } from 'react';

import { useStaffAction } from '@/admin/kit';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import { usePlatformSettings } from '@/admin/shared/use-platform-settings';
import { digitsOf } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';

const MAX_PER_DAY = 6;

/** The daily maximum of campaign messages, as saved and as typed. */
export function useDailyCap() {
  const t = useT();
  const { stored, ...read } = usePlatformSettings();
  const saved = stored.promoPushesPerDay;

  // What is typed lasts until the settings next change.
  const [typed, setTyped] = useState<{ text: string; over: typeof stored }>();
  const text = typed?.over === stored ? typed.text : String(saved);
  const value = Number(text);
  const valid = value <= MAX_PER_DAY;

  const store = () => adminUpdateSettings({ promoPushesPerDay: value });
  const saving = useStaffAction(store, {
    done: value === 0 ? t('Автомат мэдэгдэл унтраалаа') : t('Хадгалагдлаа'),
    failed: 'Хадгалахад алдаа гарлаа.',
  });

  return {
    read,
    saved,
    text,
    type: (input: string) => setTyped({ text: digitsOf(input), over: stored }),
    unsaved: valid && value !== saved,
    saving: saving.busy,
    save: () => void (valid && saving.run()),
  };
}
