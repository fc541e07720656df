import { useState } from 'react';

import { useUid } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import { reactToNews } from '@/domain/news/calls';
import type { NewsReactionKind } from '@/domain/news/reactions';

/**
 * The reader's reaction to an article. A press shows at once, and the server's response then
 * decides. A reaction from an earlier visit is not read back.
 */
export function useReaction(articleId: string) {
  const t = useT();
  const toast = useToast();
  const uid = useUid();
  const [stored, setStored] = useState<NewsReactionKind>();
  const [hoped, setHoped] = useState<NewsReactionKind>();

  const { run: react, busy } = useAction(async (kind: NewsReactionKind) => {
    if (!uid) return toast.error(t('Хариу үйлдэл үзүүлэхийн тулд нэвтэрнэ үү.'));
    setHoped(kind === stored ? undefined : kind);
    const response = await reactToNews({ articleId, kind });
    setStored(response.kind ?? undefined);
  });

  return { chosen: busy ? hoped : stored, react };
}
