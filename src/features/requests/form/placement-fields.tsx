import { View } from 'react-native';

import { useT } from '@/core/language/use-t';
import type { Accent } from '@/design-system/theme';
import { AddressPicker } from '@/widgets/address/address-picker';
import { DayPicker } from '@/widgets/pickers/day-picker';
import { FormLabel } from '@/widgets/pickers/form-label';
import { TimeWindowPicker } from '@/widgets/pickers/time-window-picker';

import type { RequestForm } from './use-request-form';

/** Where, on which day and at what times a request is to be collected. */
export function PlacementFields({ form, accent }: { form: RequestForm; accent: Accent }) {
  const t = useT();

  return (
    <>
      <View>
        <FormLabel>{t('Байршил')}</FormLabel>
        <AddressPicker hideArea hideDetail value={form.location} onChange={form.setLocation} />
      </View>
      <DayPicker
        options={form.dateOptions}
        value={form.date}
        onChange={form.setDate}
        accent={accent}
      />
      <TimeWindowPicker
        date={form.date}
        value={form.tods}
        onToggle={form.toggleTod}
        accent={accent}
      />
    </>
  );
}
