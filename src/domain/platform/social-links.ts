import { settings } from '@/settings';

import type { LandingStats } from './records';

export type SocialService = keyof LandingStats['social'];

const DEFAULT_SOCIAL_LINKS: Record<SocialService, string> = {
  facebook: `${settings.social.facebook}/velmora`,
  instagram: `${settings.social.instagram}/velmora`,
  messenger: `${settings.social.messenger}/velmora`,
  youtube: `${settings.social.youtube}/@velmora`,
};

/** The platform's page on a service: the link that staff published, else the built-in one. */
export function socialLink({ social }: LandingStats, service: SocialService): string {
  return social[service] || DEFAULT_SOCIAL_LINKS[service];
}
