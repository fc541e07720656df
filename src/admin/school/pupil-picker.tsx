import { AdminBtn, AdminField, AdminInput } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import type { ChildMatch } from '@/domain/school/calls';

import { SummaryLine } from './summary-line';
import type { PupilPick } from './use-pupil-pick';

interface PupilSearchFieldProps {
  finder: PupilPick['finder'];
  label: string;
  placeholder: string;
  buttonLabel: string;
}

/** The field of a pupil search, and the button that runs it. */
export function PupilSearchField({
  finder,
  label,
  placeholder,
  buttonLabel,
}: PupilSearchFieldProps) {
  return (
    <>
      <AdminField label={label}>
        <AdminInput
          placeholder={placeholder}
          autoCapitalize="none"
          returnKeyType="search"
          value={finder.text}
          onChangeText={finder.setText}
          onSubmitEditing={finder.search}
        />
      </AdminField>
      <AdminBtn disabled={finder.busy} onPress={finder.search}>
        {buttonLabel}
      </AdminBtn>
    </>
  );
}

interface PupilPickerProps {
  pick: PupilPick;
  /** The line under the picked pupil's name. */
  detailOf: (pupil: ChildMatch) => string;
}

/** The picked pupil, or the search for one. */
export function PupilPicker({ pick: { pupil, finder, clear }, detailOf }: PupilPickerProps) {
  const t = useT();

  return pupil ? (
    <SummaryLine title={pupil.displayName} details={[detailOf(pupil)]}>
      <AdminBtn tone="ghost" size="sm" onPress={clear}>
        {t('Солих')}
      </AdminBtn>
    </SummaryLine>
  ) : (
    <PupilSearchField
      finder={finder}
      label={t('Код эсвэл нэр')}
      placeholder={t('Жишээ: 12345678')}
      buttonLabel={t('Олох')}
    />
  );
}
