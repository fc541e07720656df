import { useState } from 'react';

import { useStaffAction } from '@/admin/kit';
import { latestAlone } from '@/core/edits';
import { useT } from '@/core/language/use-t';
import { useEdits } from '@/core/use-fields';

import { adminUpsertContractTemplate } from './calls';
import { fetchTemplates, useTemplates } from './queries';
import { draftOf, draftProblem, latestTemplate, type Audience } from './template-rules';

/** The form of the chosen audience's latest template. What a colleague saves replaces the form. */
export function useTemplateForm() {
  const t = useT();
  const { rows, ...read } = useTemplates();
  const [audience, setAudience] = useState<Audience>('org');
  const latest = latestTemplate(rows, audience);
  const { over, restart, ...fields } = useEdits(latest, draftOf, latestAlone);

  async function save() {
    const current = latestTemplate(await fetchTemplates(audience), audience);
    const draft = over(current);
    // A colleague's, which the form is about to show.
    if (draft !== fields.values) {
      throw new Error('Загвар энэ хооронд өөрчлөгдсөн байна. Дахин шалгана уу.');
    }
    const { title, body, version, active } = draft;
    const template = { version: Number(version), title: title.trim(), body: body.trim(), active };
    await adminUpsertContractTemplate({ templateId: current?.templateId, audience, ...template });
    restart(draftOf(template));
  }
  const saving = useStaffAction(save, {
    check: () => draftProblem(fields.values),
    done: t('Гэрээний загвар хадгалагдлаа'),
    failed: 'Хадгалахад алдаа гарлаа.',
  });

  /** Opens another audience's template, without what has been typed into this one. */
  function choose(next: Audience) {
    if (next === audience) return;
    setAudience(next);
    restart(draftOf(latestTemplate(rows, next)));
    saving.setError(null);
  }

  return { ...fields, read, audience, choose, error: saving.error, saving };
}
