import { RatesScreen } from '@/features/rates/rates-screen';

export default function CtrRatesPage() {
  return <RatesScreen role="ctr" />;
}
