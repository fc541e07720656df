import { RatesScreen } from '@/widgets/rates/rates-screen';

export default function CtrRatesPage() {
  return <RatesScreen role="ctr" />;
}
