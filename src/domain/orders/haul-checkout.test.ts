import { completeCheckout } from '@/domain/payments/checkout';
import { fakeServer } from '@/testing/fake-server';

import type { NewHaulOrder } from './calls';
import { HAUL_SALE, placeHaulOrder } from './haul-checkout';

jest.mock('expo-file-system', () => ({
  File: class {
    arrayBuffer = async () => new ArrayBuffer(8);
  },
}));
jest.mock('expo-linking', () => ({ createURL: (path: string) => `velmora:/${path}` }));

const REQUEST: NewHaulOrder = {
  addressId: 'primary',
  location: { latitude: 47.9, longitude: 106.9 },
  preferredWindows: [{ date: '2025-01-01', timeOfDay: 'morning' }],
  category: 'Бусад',
  amountValue: 2,
  unit: 'm3',
};
const PHOTOS = [
  { uri: 'file:///a', name: 'a.png' },
  { uri: 'file:///b', name: 'b.jpg' },
];

const inFront = () => true;

function testModeServer(publicUrlOf: (ext: string) => string) {
  return fakeServer({
    getR2UploadUrl: ({ ext }: { ext: string }) => ({
      uploadUrl: 'https://files.test',
      publicUrl: publicUrlOf(ext),
    }),
    createHaulOrder: () => ({ orderId: 'h1', feeMnt: 5000, mock: true }),
    devSimulateBylHaul: () => null,
  }).calls;
}

beforeEach(() => jest.useFakeTimers());

test('photos go up in order, and test mode pays without a page', async () => {
  const calls = testModeServer((ext) => `https://files.test/${ext}`);
  const checkout = await placeHaulOrder(REQUEST, PHOTOS, inFront);
  await expect(completeCheckout(checkout, HAUL_SALE)).resolves.toBe(true);
  expect(calls.slice(2)).toMatchObject([
    ['createHaulOrder', { wastePhotoUrls: ['https://files.test/png', 'https://files.test/jpg'] }],
    ['devSimulateBylHaul', { orderId: 'h1' }],
  ]);
});

test('no photos and a blank description are not sent at all', async () => {
  const calls = testModeServer(() => '');
  await placeHaulOrder({ ...REQUEST, description: '  ' }, [], inFront);
  expect(calls[0]).toEqual([
    'createHaulOrder',
    { ...REQUEST, returnUrl: 'velmora://payment/return' },
  ]);
});

test('a photo without a public address leaves no order behind', async () => {
  const calls = testModeServer(() => '');
  await expect(placeHaulOrder(REQUEST, PHOTOS, inFront)).rejects.toThrow(
    'Зураг хадгалахад алдаа гарлаа.',
  );
  expect(calls.map(([name]) => name)).toEqual(['getR2UploadUrl']);
});
