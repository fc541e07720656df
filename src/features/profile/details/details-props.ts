import type { UserProfile } from '@/core/identity/account';
import type { Accent } from '@/design-system/theme';

import type { ProfileEditor } from './use-profile-editor';

/** What every editable card of the profile is rendered from. */
export interface DetailsProps {
  account: UserProfile;
  editor: ProfileEditor;
  accent: Accent;
}
