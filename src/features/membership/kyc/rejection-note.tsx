import type { StyleProp, ViewStyle } from 'react-native';

import type { UserProfile } from '@/core/identity/account';
import { ErrorNote } from '@/design-system';

interface RejectionNoteProps {
  profile: UserProfile | null;
  style?: StyleProp<ViewStyle>;
}

/** Why staff rejected the verification, in their own words; nothing when they have not. */
export function RejectionNote({ profile, style }: RejectionNoteProps) {
  if (profile?.kycStatus !== 'rejected') return null;
  return <ErrorNote style={style}>{profile.kycRejectionReason}</ErrorNote>;
}
