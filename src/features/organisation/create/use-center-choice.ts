import { useState } from 'react';

import type { LatLng } from '@/core/geo';
import { useNearbyCenters } from '@/domain/centers/queries';
import type { Center } from '@/domain/centers/records';
import type { Material } from '@/domain/materials/records';

const RADIUS_KM = 50;

/** The buying point that the order should go to first, if any. */
export function useCenterChoice(origin: LatLng, selected: readonly Material[]) {
  const { centers } = useNearbyCenters({ center: origin, radiusKm: RADIUS_KM });
  // Stored apart from the list, since the choice remains when a new origin puts it out of range.
  const [chosen, choose] = useState<Pick<Center, 'centerId' | 'centerName'> | null>(null);

  const refusedBy = (center: Center) =>
    selected.filter(({ matId }) => !center.acceptedMaterials.includes(matId));
  const listed = centers.find(({ centerId }) => centerId === chosen?.centerId);

  return {
    origin,
    centers,
    chosen,
    choose,
    refusedBy,
    weekHours: listed?.weekHours,
    notAccepted: listed ? refusedBy(listed) : [],
  };
}

export type CenterChoice = ReturnType<typeof useCenterChoice>;
