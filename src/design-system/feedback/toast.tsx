import { createContext, use, useEffect, useId, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { currentLang, TRANSLATORS } from '@/core/language/translate';
import { SP } from '@/design-system/theme/tokens';

import { ToastCard, type ToastTone } from './toast-card';

const TOAST_MS = 2800;

interface Toast {
  id: number;
  msg: string;
  tone: ToastTone;
}

/** Shows a message that the caller has already translated. */
export type ToastApi = Record<ToastTone, (msg: string) => void>;

function toastApi(push: (msg: string, tone: ToastTone) => void): ToastApi {
  return {
    success: (msg) => push(msg, 'success'),
    error: (msg) => push(msg, 'error'),
    info: (msg) => push(msg, 'info'),
  };
}

function createQueue(update: (change: (toasts: Toast[]) => Toast[]) => void) {
  let lastId = 0;
  const drop = (id: number) => update((toasts) => toasts.filter((toast) => toast.id !== id));
  const api = toastApi((msg, tone) => {
    const id = ++lastId;
    update((toasts) => [...toasts, { id, msg, tone }]);
    setTimeout(() => drop(id), TOAST_MS);
  });
  return { api, drop };
}

const ToastContext = createContext(toastApi(() => undefined));

/** The toasts of the app. The object never changes, so effects may depend on it. */
export const useToast = () => use(ToastContext);

interface Stage {
  toasts: Toast[];
  drop: (id: number) => void;
  /** The outlets that are mounted, the topmost last. */
  outlets: string[];
  setOutlets: (change: (outlets: string[]) => string[]) => void;
}

const StageContext = createContext<Stage | null>(null);

/** Renders the stack of toasts above everything inside it. */
export function ToastProvider({ children }: { children: ReactNode }) {
  const [toasts, setToasts] = useState<Toast[]>([]);
  const [outlets, setOutlets] = useState<string[]>([]);
  const [{ api, drop }] = useState(() => createQueue(setToasts));

  return (
    <ToastContext value={api}>
      <StageContext value={{ toasts, drop, outlets, setOutlets }}>
        {children}
        {outlets.length === 0 ? <ToastStack toasts={toasts} drop={drop} /> : null}
      </StageContext>
    </ToastContext>
  );
}

/** Renders the toasts inside a modal window, which would otherwise cover them. */
export function ToastOutlet() {
  const id = useId();
  const stage = use(StageContext);
  const setOutlets = stage?.setOutlets;

  useEffect(() => {
    setOutlets?.((outlets) => [...outlets, id]);
    return () => setOutlets?.((outlets) => outlets.filter((other) => other !== id));
  }, [id, setOutlets]);

  if (stage?.outlets.at(-1) !== id) return null;
  return <ToastStack toasts={stage.toasts} drop={stage.drop} />;
}

function ToastStack({ toasts, drop }: Pick<Stage, 'toasts' | 'drop'>) {
  // The provider is mounted outside the language context.
  const t = TRANSLATORS[currentLang()];
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.stack, { top: top + SP.md }]}>
      {toasts.map(({ id, msg, tone }) => (
        <ToastCard key={id} tone={tone} closeLabel={t('Хаах')} onClose={() => drop(id)}>
          {msg}
        </ToastCard>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1000,
    alignItems: 'flex-end',
    gap: SP.sm + 2,
    paddingHorizontal: SP.xl,
    pointerEvents: 'box-none',
  },
});
