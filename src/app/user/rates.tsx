import { RatesScreen } from '@/widgets/rates/rates-screen';

export default function UserRatesPage() {
  return <RatesScreen role="user" />;
}
