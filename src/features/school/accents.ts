import { roleAccent } from '@/design-system/theme';

export const PUPIL_ACCENT = roleAccent('child');
export const COLLECTOR_ACCENT = roleAccent('collector');
