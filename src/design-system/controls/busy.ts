import { useT } from '@/core/language/use-t';

export interface BusyProps {
  /** The button's work is running: it takes no press, and shows `busyLabel`. */
  busy?: boolean;
  /** "Please wait…" unless given. */
  busyLabel?: string;
  disabled?: boolean;
}

/** What a button shows, and whether it takes a press. */
export function useBusy<Label>(label: Label, { busy, busyLabel, disabled }: BusyProps) {
  const t = useT();
  return { text: busy ? (busyLabel ?? t('Түр хүлээнэ үү…')) : label, disabled: busy || disabled };
}
