import { useMemo, useState } from 'react';

import { useLastingStaffAction } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useFields } from '@/core/use-fields';

import { adminUpsertContractTemplate } from './calls';
import { useTemplates } from './queries';
import { draftOf, draftProblem, latestTemplate, type Audience } from './template-rules';

/** The form of the chosen audience's latest template. */
export function useTemplateForm() {
  const t = useT();
  const { rows, ...read } = useTemplates();
  const [audience, setAudience] = useState<Audience>('org');
  const latest = latestTemplate(rows, audience);
  const fields = useFields(draftOf(latest));

  function save() {
    const { title, body, version, active } = fields.values;
    return adminUpsertContractTemplate({
      templateId: latest?.templateId,
      audience,
      version: Number(version),
      title: title.trim(),
      body: body.trim(),
      active,
    });
  }
  const saving = useLastingStaffAction(`template/${audience}`, save, {
    form: audience,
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
