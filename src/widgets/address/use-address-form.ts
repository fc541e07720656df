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
  saved: PickedAddress | null,
  send: (address: AddressArgument) => Promise<unknown>,
  onSaved: () => void,
) {
  const [edited, setValue] = useState<PickedAddress | null>();
  const value = edited === undefined ? saved : edited;
  const complete = value !== null && isGeographyComplete(value);

  const saving = useAction(
    (address: PickedAddress) => send(addressArgument(address)),
    'Хадгалахад алдаа гарлаа.',
    { hold: true, onDone: onSaved },
  );

  function save() {
    if (!complete) return;
    // The server takes an organisation's work address once a week, even if nothing in it is new.
    if (JSON.stringify(value) === JSON.stringify(saved)) onSaved();
    else void saving.run(value);
  }

  return { value, setValue, complete, save, busy: saving.busy, error: saving.error };
}
