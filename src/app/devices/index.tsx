import { useLocalSearchParams } from 'expo-router';

import { DevicePricesScreen } from '@/features/devices/device-prices-screen';

export default function DevicesRoute() {
  const { node } = useLocalSearchParams();
  const initialId = typeof node === 'string' && node !== '' ? node : null;
  return <DevicePricesScreen key={initialId} initialId={initialId} />;
}
