import { isValidPhone, normalizePhone } from '@/core/format/phone';

/** Sent and stored as these Mongolian texts, whatever the language. */
export const VOLUNTEER_INTERESTS = [
  'Сайн дурын аян, цэвэрлэгээ',
  'Хог ангилах сургалт',
  'Хандив, дэмжлэг',
  'Хамтын ажиллагаа',
  'Бусад',
];

export const VOLUNTEER_MAX_LENGTH = { name: 120, email: 200, message: 4000 };

export interface VolunteerApplication {
  name: string;
  phone: string;
  email?: string;
  interest?: string;
  message?: string;
}

/** What was typed, as it is sent: trimmed, and without the optional answers that are blank. */
export function cleanApplication(typed: VolunteerApplication): VolunteerApplication {
  const optional = (text?: string) => text?.trim() || undefined;
  return {
    name: typed.name.trim(),
    phone: normalizePhone(typed.phone),
    email: optional(typed.email),
    interest: optional(typed.interest),
    message: optional(typed.message),
  };
}

/** Whether a cleaned application says who is applying and how to call them. */
export function isReachable({ name, phone }: VolunteerApplication): boolean {
  return name.length >= 2 && isValidPhone(phone);
}
