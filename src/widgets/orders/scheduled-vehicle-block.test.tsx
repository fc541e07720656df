import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { ORG_ACCENT } from '@/design-system/theme';
import { pickupOrderRecord } from '@/domain/orders/records';

import { ScheduledVehicleBlock } from './scheduled-vehicle-block';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));

test("without a driver it calls the buying point, dialling only the number's digits", () => {
  jest.useFakeTimers();
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const order = pickupOrderRecord.read('id', {
    assignedVehiclePlate: '4821 УБА',
    claimedByCenterPhone: '*+976 9111#',
  });
  render(<ScheduledVehicleBlock order={order} accent={ORG_ACCENT} />);

  expect(screen.getByText('Машин товлогдлоо')).toBeVisible();
  expect(screen.getByText('4821 УБА')).toBeVisible();
  fireEvent.press(screen.getByText('*+976 9111#'));
  expect(openURL).toHaveBeenCalledWith('tel:+9769111');
});
