import { useMemo, useState } from 'react';

import { useStaffAction } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useFields } from '@/core/use-fields';

import { adminUpsertContractTemplate } from './calls';
import { fetchTemplates, useTemplates } from './queries';
import { draftOf, draftProblem, latestTemplate, type Audience } from './template-rules';

/** The form of the chosen audience's latest template. */
export function useTemplateForm() {
  const t = useT();
  const { rows, ...read } = useTemplates();
  const [audience, setAudience] = useState<Audience>('org');
  const latest = latestTemplate(rows, audience);
  const fields = useFields(draftOf(latest));

  async function save() {
    const current = latestTemplate(await fetchTemplates(audience), audience);
    const { title, body, version, active } = fields.values;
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

  // Compared by content, so that a snapshot that changes only another template keeps the typed
  // text.
  const source = useMemo(() => JSON.stringify([audience, latest]), [audience, latest]);
  const [filledFrom, setFilledFrom] = useState(source);
  if (source !== filledFrom) {
    setFilledFrom(source);
    fields.set(draftOf(latest));
    saving.setError(null);
  }

  return { ...fields, read, audience, setAudience, error: saving.error, saving };
}
