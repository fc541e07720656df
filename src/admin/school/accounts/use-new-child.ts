import { useState } from 'react';

import { useStaffAction } from '@/admin/kit';
import { NO_CONNECTION } from '@/core/backend/failure';
import { useFields } from '@/core/use-fields';
import { staffCreateChild, type ChildCredentials } from '@/domain/school/calls';
import { useCollectionSessions } from '@/domain/school/queries';
import { checkRegistration, EMPTY_REGISTRATION } from '@/domain/school/registration';

const OBJECTIONS = { name: 'Сурагчийн нэрийг оруулна уу.', age: 'Насыг 5–19 хооронд бичнэ үү.' };

export type NewChildForm = ReturnType<typeof useNewChild>;

/** Registers a pupil, and holds the credentials until they are dismissed. */
export function useNewChild() {
  const fields = useFields(EMPTY_REGISTRATION);
  const clear = () => fields.set(EMPTY_REGISTRATION);
  const [credentials, setCredentials] = useState<ChildCredentials>();
  const [chosenId, choose] = useState<string | null>(null);

  const { sessions, ...read } = useCollectionSessions();
  const open = sessions.filter(({ status }) => status === 'open');
  // A session that has closed since it was chosen is neither shown nor sent.
  const sessionId = open.find((session) => session.sessionId === chosenId)?.sessionId;

  const register = useStaffAction(
    async () => {
      const { fault, pupil } = checkRegistration(fields.values);
      if (fault) throw new Error(OBJECTIONS[fault]);
      if (sessionId && !read.confirmed) throw new Error(NO_CONNECTION);
      return staffCreateChild({ ...pupil, sessionId });
    },
    {
      failed: 'Сурагчийг бүртгэхэд алдаа гарлаа.',
      onDone(created) {
        setCredentials(created);
        clear();
      },
      // Pressed again, it would make a second account.
      onNoAnswer: clear,
    },
  );

  return {
    bind: fields.bind,
    sessions: { open, read, sessionId, choose },
    register,
    credentials,
    dismiss: () => setCredentials(undefined),
  };
}
