import { useState } from 'react';

import { useOutcome } from '@/admin/kit';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import { usePlatformSettings } from '@/admin/shared/use-platform-settings';
import { digitsOf } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';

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

  const { attempt } = useOutcome({
    done: value === 0 ? t('Автомат мэдэгдэл унтраалаа') : t('Хадгалагдлаа'),
    failed: t('Хадгалахад алдаа гарлаа.'),
  });
  const saving = useAction(async () => {
    if (valid) await attempt(() => adminUpdateSettings({ promoPushesPerDay: value }));
  });

  return {
    read,
    saved,
    text,
    type: (input: string) => setTyped({ text: digitsOf(input), over: stored }),
    unsaved: valid && value !== saved,
    saving,
  };
}
