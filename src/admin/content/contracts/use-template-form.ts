import { useState } from 'react';

import { useStaffAction } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useEdits } from '@/core/use-fields';

import { adminUpsertContractTemplate } from './calls';
import { fetchTemplates, useTemplates } from './queries';
import {
  draftOf,
  draftProblem,
  latestTemplate,
  type Audience,
  type TemplateDraft,
} from './template-rules';

const contentOf = (audience: Audience, { title, body, version, active }: TemplateDraft) =>
  JSON.stringify([audience, title.trim(), body.trim(), Number(version), active]);

/** The form of the chosen audience's latest template. */
export function useTemplateForm() {
  const t = useT();
  const { rows, ...read } = useTemplates();
  const [audience, setAudience] = useState<Audience>('org');
  const latest = latestTemplate(rows, audience);
  const { edits, setEdits, ...fields } = useEdits(draftOf(latest));
  const [sent, setSent] = useState<string>();

  async function save() {
    const current = latestTemplate(await fetchTemplates(audience), audience);
    const draft = { ...draftOf(current), ...edits };
    const { title, body, version, active } = draft;
    setSent(contentOf(audience, draft));
    return adminUpsertContractTemplate({
      templateId: current?.templateId,
      audience,
      version: Number(version),
      title: title.trim(),
      body: body.trim(),
      active,
    });
  }
  const saving = useStaffAction(save, {
    check: () => draftProblem(fields.values),
    done: t('Гэрээний загвар хадгалагдлаа'),
    failed: 'Хадгалахад алдаа гарлаа.',
  });

  // Compared by content, so that a change to another template keeps the typed text. What has been
  // typed since a save stays as well when the list shows what was saved.
  const source = contentOf(audience, draftOf(latest));
  const [filledFrom, setFilledFrom] = useState(source);
  if (source !== filledFrom) {
    setFilledFrom(source);
    setSent(undefined);
    if (source !== sent) {
      setEdits({});
      saving.setError(null);
    }
  }

  return { ...fields, read, audience, setAudience, error: saving.error, saving };
}
