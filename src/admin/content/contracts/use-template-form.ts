import { useState } from 'react';

import { useStaffAction } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useEdits } from '@/core/use-fields';

import { adminUpsertContractTemplate } from './calls';
import { fetchTemplates, useTemplates } from './queries';
import { draftOf, draftProblem, latestTemplate, type Audience } from './template-rules';

/** The form of the chosen audience's latest template. */
export function useTemplateForm() {
  const t = useT();
  const { rows, ...read } = useTemplates();
  const [audience, setAudience] = useState<Audience>('org');
  const { over, restart, ...fields } = useEdits(latestTemplate(rows, audience), draftOf);

  async function save() {
    const current = latestTemplate(await fetchTemplates(audience), audience);
    const draft = over(current);
    const { title, body, version, active } = draft;
    await adminUpsertContractTemplate({
      templateId: current?.templateId,
      audience,
      version: Number(version),
      title: title.trim(),
      body: body.trim(),
      active,
    });
    restart(draft);
  }
  const saving = useStaffAction(save, {
    check: () => draftProblem(fields.values),
    done: t('Гэрээний загвар хадгалагдлаа'),
    failed: 'Хадгалахад алдаа гарлаа.',
  });

  /** Opens another audience's template, without what has been typed into this one. */
  function choose(next: Audience) {
    setAudience(next);
    restart(draftOf(latestTemplate(rows, next)));
    saving.setError(null);
  }

  return { ...fields, read, audience, choose, error: saving.error, saving };
}
