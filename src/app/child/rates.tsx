import { RatesScreen } from '@/widgets/rates/rates-screen';

export default function ChildRates() {
  return <RatesScreen role="child" />;
}
