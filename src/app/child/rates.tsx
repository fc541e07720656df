import { RatesScreen } from '@/features/rates/rates-screen';

export default function ChildRates() {
  return <RatesScreen role="child" />;
}
