import { RatesScreen } from '@/features/rates/rates-screen';

export default function OrgRatesPage() {
  return <RatesScreen role="org" />;
}
