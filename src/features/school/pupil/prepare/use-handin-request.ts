import { useEffect, useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import {
  cancelMyHandinRequest,
  createChildHandinRequest,
  getMyActiveHandinRequest,
  type HandinRequest,
  type RequestLine,
} from '@/domain/school/calls';

import type { Quantities } from './quantities';

export type RequestFlow = ReturnType<typeof useHandinRequest>;

const activeRequest = () => getMyActiveHandinRequest({}).catch(() => null);

/** The pupil's list and the request made from it. With no request shown, the list is being edited. */
export function useHandinRequest() {
  const t = useT();
  const toast = useToast();
  // Undefined until the server has said whether a request is active.
  const [request, setRequest] = useState<HandinRequest | null>();
  const [replacedId, setReplacedId] = useState<string>();
  const [quantities, setQuantities] = useState<Quantities>(new Map());
  const [error, setError] = useState<string | null>(null);

  useEffect(() => {
    void activeRequest().then((active) => setRequest(active ?? null));
  }, []);

  function show(next: HandinRequest | null) {
    setRequest(next);
    setReplacedId(undefined);
  }

  const creation = useAction(
    async (lines: RequestLine[]) => {
      if (lines.length === 0) throw new Error('Дор хаяж нэг зүйлийн тоог бичнэ үү.');
      setError(null);
      try {
        const made = await createChildHandinRequest({
          lines: lines.map(({ itemId, qty }) => ({ itemId, qty })),
          replacesRequestId: replacedId,
        });
        show({ ...made, lines });
        toast.success(t('QR бэлэн боллоо'));
      } catch (failure) {
        // A request may exist despite the failure: its response was lost, or it was made elsewhere.
        const active = replacedId ? null : await activeRequest();
        if (active) show(active);
        throw failure;
      }
    },
    'QR үүсгэхэд алдаа гарлаа.',
    { hold: true, onError: setError },
  );

  const cancellation = useAction(
    async () => {
      setError(null);
      await cancelMyHandinRequest({});
      show(null);
      setQuantities(new Map());
      toast.success(t('QR цуцлагдлаа'));
    },
    'Цуцлахад алдаа гарлаа.',
    { hold: true, onError: setError },
  );

  return {
    loading: request === undefined,
    request,
    replacing: replacedId !== undefined,
    quantities,
    busy: creation.busy || cancellation.busy,
    error,
    create: creation.run,
    cancel: cancellation.run,
    changeQuantity(itemId: string, change: (text: string) => string) {
      setQuantities((held) => new Map(held).set(itemId, change(held.get(itemId) ?? '')));
    },
    edit({ requestId, lines }: HandinRequest) {
      setRequest(null);
      setReplacedId(requestId);
      setQuantities(new Map(lines.map(({ itemId, qty }) => [itemId, String(qty)])));
      setError(null);
    },
  };
}
