import { useAction } from '@/core/use-action';
import { useFields } from '@/core/use-fields';
import { cleanApplication, isReachable } from '@/domain/volunteers/application';
import { submitVolunteerApplication } from '@/domain/volunteers/calls';

/** What the thank-you card knows of an application that has arrived. */
export interface Applied {
  name: string;
  emailed: boolean;
}

const BLANK = { name: '', phone: '', email: '', interest: '', message: '' };

/** An application being filled in. */
export function useVolunteerForm(onApplied: (applied: Applied) => void) {
  const fields = useFields(BLANK);
  const application = cleanApplication(fields.values);

  const sending = useAction(
    async () => {
      const { emailed } = await submitVolunteerApplication(application);
      onApplied({ name: application.name, emailed: emailed === true });
    },
    'Илгээхэд алдаа гарлаа. Сүлжээгээ шалгаад дахин оролдоно уу.',
    { hold: true },
  );

  return { ...fields, complete: isReachable(application), sending };
}
