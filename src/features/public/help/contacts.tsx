/*
 * Turns the published contact details into rows for phone, mail and address, and leaves out the
 * blank ones. Phone and mail carry a handler and become buttons, while the address has none and is
 * drawn as plain text.
 */
import { dial, writeMail } from '@/core/device/open-url';
import { useT } from '@/core/language/use-t';
import { IconMail, IconMapPin, IconPhone } from '@/design-system';
import { TONES } from '@/design-system/theme';
import { useLandingStats } from '@/domain/platform/queries';
import { CardsSection } from '@/features/public/cards-section';

import { ContactRow } from './contact-row';

/** The contact details that staff have published; nothing when there are none. */
export function Contacts() {
  const t = useT();
  const { contact } = useLandingStats().stats;
  // Trimming comes before the blank test, so a detail made of spaces counts as absent.
  const phone = contact.phone.trim();
  const email = contact.email.trim();

  const rows = [
    {
      label: t('Утас'),
      value: phone,
      icon: IconPhone,
      accent: TONES.coral,
      onPress: () => dial(phone),
    },
    {
      label: t('И-мэйл'),
      value: email,
      icon: IconMail,
      accent: TONES.green,
      onPress: () => writeMail(email),
    },
    { label: t('Хаяг'), value: contact.address.trim(), icon: IconMapPin, accent: TONES.teal },
  ].filter(({ value }) => value !== '');
  // Returning here keeps the section heading from standing over an empty list.
  if (rows.length === 0) return null;

  return (
    <CardsSection title="Бидэнтэй холбогдох" sub="Хариулт олдохгүй бол шууд хандаарай.">
      {rows.map((row) => (
        <ContactRow key={row.label} {...row} />
      ))}
    </CardsSection>
  );
}
