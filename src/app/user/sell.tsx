import { UserSellScreen } from '@/features/requests/sell-form/user-sell-screen';
import { RegularCreateGate } from '@/widgets/gates/regular-create-gate';

export default function UserSell() {
  return (
    <RegularCreateGate>
      <UserSellScreen />
    </RegularCreateGate>
  );
}
