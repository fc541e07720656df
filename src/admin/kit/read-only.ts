import { createContext } from 'react';

/** Whether the frame above is read-only. The kit's changing controls then refuse to act. */
export const AdminReadOnlyContext = createContext(false);
