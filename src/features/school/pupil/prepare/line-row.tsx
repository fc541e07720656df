import type { ComponentProps } from 'react';

import type { RequestLine } from '@/domain/school/calls';
import { RateRow } from '@/widgets/materials/rate-row';
import { ItemArt } from '@/widgets/school/item-art';

import type { Catalogue } from '../use-catalogue';

interface LineRowProps extends Pick<ComponentProps<typeof RateRow>, 'right' | 'below'> {
  line: RequestLine;
  index: number;
  catalogue: Catalogue;
}

/** A line of the pupil's list, with the picture of the item or device that it names. */
export function LineRow({ line, index, catalogue: { items, tree }, ...row }: LineRowProps) {
  const item = items.find(({ itemId }) => itemId === line.itemId) ?? line;
  return (
    <RateRow
      {...row}
      first={index === 0}
      art={<ItemArt item={item} index={index} tree={tree} />}
      name={line.name}
    />
  );
}
