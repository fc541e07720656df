import { lookup } from '@/core/lookup';

const FIXED_COLORS = {
  plastic: '#3B82C4',
  glass: '#4B9E6A',
  paper: '#C99A3B',
  metal: '#5BA8A0',
  aluminum: '#8B7BC4',
};

const PALETTE = [...Object.values(FIXED_COLORS), '#C46B6B'];

/** A common material's own colour; any other takes one by its position, so that a list's rows differ. */
export function materialColor(materialId: string, position = 0): string {
  return (
    lookup(FIXED_COLORS, materialId) ?? PALETTE[position % PALETTE.length] ?? FIXED_COLORS.plastic
  );
}
