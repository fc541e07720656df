/*
 * Lays out the profile cards for one account and switches them between reading and editing. A
 * single editor from `useProfileEditor` is shared by the detail cards, the save bar and the
 * contact dialog, so they all act on the same draft state. The account's type picks the accent
 * colour and whether the business details of an organisation or a centre are added.
 */
import type { UserProfile } from '@/core/identity/account';
import { roleAccent } from '@/design-system/theme';
import { ContactOtpModal } from '@/widgets/profile/contact-otp-modal';

import { AccountSection } from './account/account-section';
import { SignOutButton } from './account/sign-out-button';
import { CenterDetails, OrgDetails } from './details/business-details';
import { CompletionNotice } from './details/completion-notice';
import { AccountHeaderCard } from './details/account-header-card';
import { PersonalDetails } from './details/personal-details';
import { SaveBar } from './details/save-bar';
import { useProfileEditor } from './details/use-profile-editor';
import { LanguageRow } from './links/language-row';
import { AppLinks, PaymentLinks } from './links/link-lists';

/** The cards of the profile. While the details are being edited, nothing else is offered. */
export function ProfileBody({ account }: { account: UserProfile }) {
  // Call the hook once, here. A second call in a child would not share this editor with the save
  // bar.
  const editor = useProfileEditor(account);
  const accent = roleAccent(account.type);
  const details = { account, editor, accent };

  // Editing swaps the links, account section and sign-out button for the save bar, so they cannot
  // be reached halfway through an edit. The one-time-code dialog sits outside that switch and
  // depends on `pendingContact` alone: closing it drops the pending contact, and completing it
  // runs `finishSave`.
  return (
    <>
      <AccountHeaderCard account={account} accent={accent} />
      {editor.saved && !editor.editing ? <CompletionNotice accent={accent} /> : null}
      <PersonalDetails {...details} />
      {account.type === 'org' && <OrgDetails {...details} />}
      {account.type === 'center' && <CenterDetails {...details} />}

      {editor.editing ? (
        <SaveBar editor={editor} accent={accent} />
      ) : (
        <>
          <PaymentLinks account={account} />
          <AppLinks>
            <LanguageRow account={account} accent={accent} />
          </AppLinks>
          <AccountSection account={account} accent={accent} />
          <SignOutButton accent={accent} />
        </>
      )}

      {editor.pendingContact ? (
        <ContactOtpModal
          {...editor.pendingContact}
          accent={accent.fg}
          onClose={editor.dropPendingContact}
          onDone={editor.finishSave}
        />
      ) : null}
    </>
  );
}
