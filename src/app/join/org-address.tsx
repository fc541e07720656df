import { OrgAddress } from '@/widgets/address/address-step';

export default function JoinOrgAddress() {
  return <OrgAddress next="/join/org-kyc" />;
}
