import type { ConfigChange, SettingsVersion } from '@/admin/console/settings/records';

import { now } from '../../engine/clock';
import { collection, type Stored } from '../../engine/collection';
import { MEDIA_KEYS, settingsDocument } from '../../engine/settings';
import { isFields, type Fields } from '../../engine/values';

const MOST_LISTED_CHANGES = 10;

export const settingsVersions = collection<
  Stored<SettingsVersion, 'versionId'> & { values: Fields }
>('platformConfigVersions');

/** The stored settings in two parts: what a version copies, and the pictures that it leaves out. */
export function splitSettings(): { values: Fields; media: Fields } {
  const entries = Object.entries(settingsDocument());
  return {
    values: Object.fromEntries(entries.filter(([key]) => !MEDIA_KEYS.includes(key))),
    media: Object.fromEntries(entries.filter(([key]) => MEDIA_KEYS.includes(key))),
  };
}

/** Each value as text, by its path: "platformFeeRate", "contact.phone". */
function byPath(fields: Fields, prefix = ''): Map<string, string> {
  return new Map(
    Object.entries(fields).flatMap(([key, value]): [string, string][] =>
      isFields(value) ? [...byPath(value, `${prefix}${key}.`)] : [[prefix + key, String(value)]],
    ),
  );
}

function changesBetween(earlier: Fields, later: Fields): ConfigChange[] {
  const before = byPath(earlier);
  const after = byPath(later);
  return [...new Set([...after.keys(), ...before.keys()])]
    .map((path) => ({ path, from: before.get(path) ?? '', to: after.get(path) ?? '' }))
    .filter(({ from, to }) => from !== to);
}

type VersionNote = Partial<Pick<SettingsVersion, 'label' | 'byName' | 'createdAt'>>;

function addVersion({ createdAt = now(), ...note }: VersionNote, changes?: ConfigChange[]) {
  const { values } = splitSettings();
  const latest = Number(settingsVersions.all().at(-1)?.createdAt ?? 0);
  settingsVersions.add({
    ...note,
    values,
    fieldCount: byPath(values).size,
    changes: changes?.slice(0, MOST_LISTED_CHANGES),
    changeCount: changes?.length,
    // Versions must not tie: the newest is shown as the one in force.
    createdAt: new Date(Math.max(createdAt.getTime(), latest + 1)),
  });
}

/** Makes a change and records the result as a version. The first also records the state before it. */
export function withVersion(note: VersionNote, change: () => void): void {
  if (settingsVersions.all().length === 0) {
    addVersion({ label: 'Анхны төлөв', createdAt: note.createdAt });
  }
  const before = splitSettings().values;
  change();
  addVersion(note, changesBetween(before, splitSettings().values));
}
