import { useMemo, useState } from 'react';

import { useOutcome } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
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
  const [failure, setFailure] = useState<{ audience: Audience; message: string | null }>();

  // Compared by content, so that an answer about any other template leaves typed text alone.
  const source = useMemo(() => JSON.stringify([audience, latest]), [audience, latest]);
  const [filledFrom, setFilledFrom] = useState(source);
  if (source !== filledFrom) {
    setFilledFrom(source);
    fields.set(draftOf(latest));
    setFailure(undefined);
  }

  const { attempt } = useOutcome({
    done: t('Гэрээний загвар хадгалагдлаа'),
    failed: t('Хадгалахад алдаа гарлаа.'),
  });

  const saving = useAction(async () => {
    const { title, body, version, active } = fields.values;
    const problem = draftProblem(fields.values);
    setFailure({ audience, message: problem && t(problem) });
    if (problem) return;

    const message = await attempt(() =>
      adminUpsertContractTemplate({
        templateId: latest?.templateId,
        audience,
        version: Number(version),
        title: title.trim(),
        body: body.trim(),
        active,
      }),
    );
    setFailure({ audience, message });
  });

  const error = failure?.audience === audience ? failure.message : null;
  return { ...fields, read, audience, setAudience, error, saving };
}
