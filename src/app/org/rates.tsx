import { RatesScreen } from '@/widgets/rates/rates-screen';

export default function OrgRatesPage() {
  return <RatesScreen role="org" />;
}
