import type * as calls from '@/domain/school/calls';

import type { Handlers } from '../../engine/handlers';
import { handinFunctions } from './handins';
import { pupilFunctions } from './pupils';
import { requestFunctions } from './requests';
import { sessionFunctions } from './sessions';

export const schoolFunctions: Handlers<typeof calls> = {
  ...handinFunctions,
  ...pupilFunctions,
  ...requestFunctions,
  ...sessionFunctions,
};
