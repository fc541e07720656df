import {
  inRange,
  type Labelled,
  type NumberSetting,
  type PricesSetting,
  type Setting,
  type Unit,
} from '@/admin/shared/setting-kinds';
import type { SettingsPatch } from '@/admin/shared/settings-calls';
import { inForce, type StoredSettings } from '@/admin/shared/settings-record';
import { isSettingKind, SETTINGS, type SettingKey } from '@/admin/shared/settings-table';
import { lookup } from '@/core/lookup';
import type { Place } from '@/domain/addresses/picked-address';
import { SUBSCRIPTION_PLAN_LABELS, SUBSCRIPTION_PLANS } from '@/domain/platform/plans';

import { inputText, storableValue, typedValue } from './setting-units';

export type InputValue = string | boolean | Place | null;

/** The inputs by row path. One without an entry shows what is stored. */
export type Inputs = Readonly<Record<string, InputValue>>;

/** One input of the form. */
export type SettingRow = Labelled & {
  /** The setting's key, or for a member of a map "contact.phone". */
  path: string;
} & (
    | {
        kind: 'number';
        value: string;
        current: number;
        isDefault: boolean;
        unit: Unit;
        error?: string;
      }
    | { kind: 'text'; value: string; current: string }
    | { kind: 'switch'; value: boolean }
    | { kind: 'plan'; value: string; current: string }
    | { kind: 'place'; value: Place | null; current: string }
  );

/** A setting's inputs, and the value that a save would send for it, if any. */
interface SettingState {
  rows: SettingRow[];
  change: SettingsPatch[SettingKey];
}

type StateOf<Kind extends Setting['kind'] = Setting['kind']> = (
  key: SettingKey<Kind>,
  stored: StoredSettings,
  inputs: Inputs,
) => SettingState;

const PLAN_LABELS = { ...SUBSCRIPTION_PLAN_LABELS, test: 'Тест багц' };

export const planOptionLabel = (plan: string) => lookup(PLAN_LABELS, plan) ?? plan;

function typedText(inputs: Inputs, path: string): string | undefined {
  const edit = inputs[path];
  return typeof edit === 'string' ? edit : undefined;
}

/** `change` is the value to send: typed, valid and not the stored one. */
function numberRow(
  path: string,
  setting: Omit<NumberSetting, 'kind'>,
  stored: number | undefined,
  inputs: Inputs,
) {
  const { label, hint, unit, range, fallback } = setting;
  const shown = inputText(stored, unit);
  const value = typedText(inputs, path) ?? shown;
  const number = typedValue(value, unit);
  const valid = number === undefined || inRange(number, range);

  const typed = value !== shown && valid && number !== undefined;
  const wanted = typed ? storableValue(number, unit) : undefined;
  const baseline = stored ?? (setting.fallbackCountsAsStored ? fallback : undefined);
  const change = wanted === baseline ? undefined : wanted;

  const row: SettingRow = {
    kind: 'number',
    path,
    label,
    hint,
    unit,
    value,
    current: stored ?? fallback,
    isDefault: stored === undefined,
    error: valid ? undefined : range.message,
  };
  return { row, change };
}

const numberState: StateOf<'number'> = (key, stored, inputs) => {
  const { row, change } = numberRow(key, SETTINGS[key], stored[key], inputs);
  return { rows: [row], change };
};

const pricesState: StateOf<'prices'> = (key, stored, inputs) => {
  const { fallback: fallbacks, range, hint, testPlanHint = hint }: PricesSetting = SETTINGS[key];
  const entries = SUBSCRIPTION_PLANS.flatMap((plan) => {
    const fallback = fallbacks[plan];
    if (fallback === undefined) return [];
    const labelled = { label: planOptionLabel(plan), hint: plan === 'test' ? testPlanHint : hint };
    const setting = { ...labelled, fallback, range, unit: 'mnt' } as const;
    return { plan, ...numberRow(`${key}.${plan}`, setting, stored[key][plan], inputs) };
  });

  const changed = entries.filter(({ change }) => change !== undefined);
  const prices = Object.fromEntries(changed.map(({ plan, change }) => [plan, change]));
  return {
    rows: entries.map(({ row }) => row),
    change: changed.length > 0 ? prices : undefined,
  };
};

const switchState: StateOf<'switch'> = (key, stored, inputs) => {
  const { label, hint } = SETTINGS[key];
  const current = inForce(stored, key);
  const edit = inputs[key];
  const value = typeof edit === 'boolean' ? edit : current;
  return {
    rows: [{ kind: 'switch', path: key, label, hint, value }],
    change: value === current ? undefined : value,
  };
};

const planState: StateOf<'plan'> = (key, stored, inputs) => {
  const { label, hint, fallback } = SETTINGS[key];
  const value = typedText(inputs, key) ?? stored[key] ?? '';
  return {
    rows: [{ kind: 'plan', path: key, label, hint, value, current: stored[key] ?? fallback }],
    change: value === stored[key] ? undefined : value || undefined,
  };
};

/** The map is sent whole, so its untouched members go along as they are stored now. */
const textsState: StateOf<'texts'> = (key, stored, inputs) => {
  const rows = Object.entries<Labelled>(SETTINGS[key].members).map(([member, labelled]) => {
    const path = `${key}.${member}`;
    const current = stored[key][member] ?? '';
    const value = typedText(inputs, path) ?? current;
    return { ...labelled, kind: 'text' as const, member, path, current, value };
  });

  const texts = Object.fromEntries(rows.map(({ member, value }) => [member, value.trim()]));
  const changed = rows.some(({ value, current }) => value !== current && value.trim() !== current);
  return { rows, change: changed && Object.values(texts).some(Boolean) ? texts : undefined };
};

/** The three fields that are stored of an address; null unless it has a point. */
export function placeOf({
  formatted = '',
  lat = NaN,
  lng = NaN,
}: Partial<Place> = {}): Place | null {
  return Number.isFinite(lat) && Number.isFinite(lng)
    ? { formatted: formatted.trim(), lat, lng }
    : null;
}

const placeState: StateOf<'place'> = (key, stored, inputs) => {
  const { label, hint } = SETTINGS[key];
  const saved = placeOf(stored[key]);
  const edit = inputs[key];
  const value = typeof edit === 'object' ? edit : saved;
  const moved = value?.formatted && JSON.stringify(value) !== JSON.stringify(saved);
  const current = stored[key]?.formatted ?? '';
  return {
    rows: [{ kind: 'place', path: key, label, hint, value, current }],
    change: moved ? value : undefined,
  };
};

export const settingState: StateOf = (key, stored, inputs) => {
  if (isSettingKind(key, 'number')) return numberState(key, stored, inputs);
  if (isSettingKind(key, 'switch')) return switchState(key, stored, inputs);
  if (isSettingKind(key, 'prices')) return pricesState(key, stored, inputs);
  if (isSettingKind(key, 'texts')) return textsState(key, stored, inputs);
  if (isSettingKind(key, 'plan')) return planState(key, stored, inputs);
  return placeState(key, stored, inputs);
};
