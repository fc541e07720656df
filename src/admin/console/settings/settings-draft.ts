import type { StoredSettings } from '@/admin/shared/settings-record';

import { sameInput, type Edits, type InputValue } from './setting-rows';
import { settingsForm } from './settings-form';

/**
 * What staff have entered over the live document. An edit is dropped once it is saved or equals the
 * stored value, so that no later save writes it over a restore or a colleague's change.
 */
export interface Draft {
  stored: StoredSettings;
  edits: Edits;
  /** The last save, until it has failed, or has succeeded and the document has changed. */
  save?: { sent: Edits; awaiting: 'both' | 'response' | 'document' };
}

export type DraftEvent =
  | { type: 'edited'; path: string; value: InputValue }
  | { type: 'documentChanged'; stored: StoredSettings }
  | { type: 'saveStarted' | 'saveSucceeded' | 'saveFailed' };

function keep(edits: Edits, test: (path: string, value: InputValue) => boolean): Edits {
  return Object.fromEntries(Object.entries(edits).filter(([path, value]) => test(path, value)));
}

function editsInPatch({ stored, edits }: Draft): Edits {
  const { rows } = settingsForm(stored, edits);
  return keep(edits, (path) => rows.some((row) => row.path === path && row.inPatch));
}

/** Drops the edits that equal the stored value, except one that reverts a save still in flight. */
function withoutRepeats({ stored, edits, save }: Draft): Edits {
  const untouched = new Map(settingsForm(stored, {}).rows.map((row) => [row.path, row.value]));
  return keep(
    edits,
    (path, value) => save?.sent[path] !== undefined || !sameInput(value, untouched.get(path)),
  );
}

/**
 * A save's response and its document arrive in either order. Its edits are dropped only after both:
 * any sooner, the inputs would fall back to the old values, or a failure would lose them.
 */
function arrived(draft: Draft, what: 'response' | 'document'): Draft {
  const { stored, edits, save } = draft;
  if (save?.awaiting === 'both') {
    return { ...draft, save: { ...save, awaiting: what === 'response' ? 'document' : 'response' } };
  }
  if (save?.awaiting !== what) return draft;
  return { stored, edits: keep(edits, (path, value) => !sameInput(value, save.sent[path])) };
}

export function draftReducer(draft: Draft, event: DraftEvent): Draft {
  switch (event.type) {
    case 'edited':
      return { ...draft, edits: { ...draft.edits, [event.path]: event.value } };
    case 'documentChanged':
      return arrived({ ...draft, stored: event.stored, edits: withoutRepeats(draft) }, 'document');
    case 'saveStarted':
      return { ...draft, save: { sent: editsInPatch(draft), awaiting: 'both' } };
    case 'saveSucceeded':
      return arrived(draft, 'response');
    case 'saveFailed':
      return { ...draft, save: undefined };
  }
}
