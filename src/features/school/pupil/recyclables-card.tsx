import type { ReactNode } from 'react';

import { useT } from '@/core/language/use-t';
import { Card, ErrorState, Loader } from '@/design-system';
import type { ChildItem } from '@/domain/school/records';
import { EmptyCard } from '@/widgets/frames/empty-card';
import { schoolStyles } from '@/widgets/school/styles';

import type { Catalogue } from './use-catalogue';

interface RecyclablesCardProps {
  catalogue: Catalogue;
  renderItem: (item: ChildItem, index: number) => ReactNode;
}

export function RecyclablesCard({ catalogue, renderItem }: RecyclablesCardProps) {
  const t = useT();
  const { recyclables, loading, error, retry } = catalogue;

  if (error) return <ErrorState onRetry={retry} />;
  if (!loading && recyclables.length === 0) {
    return <EmptyCard text={t('Жагсаалт хараахан бэлэн болоогүй байна.')} />;
  }
  return (
    <Card flush>
      {loading ? (
        <Loader role="child" style={schoolStyles.cardLoader} />
      ) : (
        recyclables.map(renderItem)
      )}
    </Card>
  );
}
