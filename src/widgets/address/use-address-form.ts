import { useState } from 'react';

import { useAction } from '@/core/use-action';
import {
  addressArgument,
  isGeographyComplete,
  type AddressArgument,
  type PickedAddress,
} from '@/domain/addresses/picked-address';

/** An address being picked, and its saving. An incomplete area never reaches `send`. */
export function useAddressForm(
  initial: PickedAddress | null,
  send: (address: AddressArgument) => Promise<unknown>,
  onSaved: () => void,
) {
  const [value, setValue] = useState(initial);
  const complete = isGeographyComplete(value);

  const saving = useAction(async () => {
    if (!value || !complete) return;
    await send(addressArgument(value));
    onSaved();
  }, 'Хадгалахад алдаа гарлаа.');

  return { value, setValue, complete, save: saving.run, busy: saving.busy, error: saving.error };
}
