import { useStaffAction } from '@/admin/kit';
import { adminUpdateSettings } from '@/admin/shared/settings-calls';
import { usePlatformSettings } from '@/admin/shared/use-platform-settings';
import { digitsOf } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import { useEdits } from '@/core/use-fields';

const MAX_PER_DAY = 6;

const draftOf = (cap: number) => ({ text: String(cap) });

/** The daily maximum of campaign messages, as saved and as typed. */
export function useDailyCap() {
  const t = useT();
  const { stored, ...read } = usePlatformSettings();
  const saved = stored.promoPushesPerDay;

  const { values, bind, restart } = useEdits(saved, draftOf);
  const value = Number(values.text);
  const valid = value <= MAX_PER_DAY;

  async function store() {
    await adminUpdateSettings({ promoPushesPerDay: value });
    restart(draftOf(value));
  }
  const saving = useStaffAction(store, {
    done: value === 0 ? t('Автомат мэдэгдэл унтраалаа') : t('Хадгалагдлаа'),
    failed: 'Хадгалахад алдаа гарлаа.',
  });

  return {
    read,
    saved,
    input: bind('text', digitsOf),
    unsaved: valid && value !== saved,
    saving: saving.busy,
    save: () => void (valid && saving.run()),
  };
}
