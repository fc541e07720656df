import { UserHaulScreen } from '@/features/requests/haul-form/user-haul-screen';
import { RegularCreateGate } from '@/widgets/gates/regular-create-gate';

export default function UserHaul() {
  return (
    <RegularCreateGate>
      <UserHaulScreen />
    </RegularCreateGate>
  );
}
