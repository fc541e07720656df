import { RatesScreen } from '@/features/rates/rates-screen';

export default function UserRatesPage() {
  return <RatesScreen role="user" />;
}
