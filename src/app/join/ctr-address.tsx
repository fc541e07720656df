import { CtrAddress } from '@/widgets/address/address-step';

export default function JoinCtrAddress() {
  return <CtrAddress next="/join/ctr-kyc" />;
}
