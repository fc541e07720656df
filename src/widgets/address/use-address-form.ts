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

  const saving = useAction(
    (address: PickedAddress) => send(addressArgument(address)),
    'Хадгалахад алдаа гарлаа.',
    { hold: true, onDone: onSaved },
  );
  const save = () => void (value && complete && saving.run(value));

  return { value, setValue, complete, save, busy: saving.busy, error: saving.error };
}
