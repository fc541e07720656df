import { settings } from '@/settings';

import { reverseGeocode, searchAddress } from './geocoding';

const service = jest.fn();
const answer = (body: unknown, ok = true) =>
  service.mockResolvedValue({ ok, json: async () => body });

beforeEach(() => {
  globalThis.fetch = service.mockReset();
});

test('a search sends the encoded query and keeps the usable places in order', async () => {
  answer([
    { display_name: 'Б', lat: '47.9', lon: '106.9' },
    { lat: '47', lon: '106' },
    { display_name: 'Хоосон', lat: '', lon: '106' },
    { display_name: 'Тоо биш', lat: 'north', lon: '106' },
    { display_name: 'А', lat: '48', lon: '107' },
  ]);

  expect(await searchAddress(' Я &b ')).toEqual([
    { formatted: 'Б', lat: 47.9, lng: 106.9 },
    { formatted: 'А', lat: 48, lng: 107 },
  ]);
  expect(await searchAddress('  ')).toEqual([]);
  expect(service.mock.calls.map(([url]) => url)).toEqual([
    `${settings.geocoderUrl}/search?q=%D0%AF%20%26b&format=jsonv2&countrycodes=mn&accept-language=mn&limit=6`,
  ]);
});

test('a reverse lookup names the point that was asked for', async () => {
  answer({ display_name: 'Сансар', lat: '1', lon: '2' });
  expect(await reverseGeocode(47.9, 106.9)).toEqual({ formatted: 'Сансар', lat: 47.9, lng: 106.9 });
});

test('a silent service leaves a point without a name', async () => {
  jest.useFakeTimers();
  service.mockReturnValue(new Promise(() => {}));
  const found = reverseGeocode(47.9, 106.9);
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  expect(await found).toBeNull();
});

test.each([
  ['a refusal', () => answer({ display_name: 'Сансар' }, false)],
  ['an error beside a name', () => answer({ display_name: 'Сансар', error: 'Unable' })],
  ['no network', () => service.mockRejectedValue(new Error('offline'))],
])('%s finds nothing', async (_, arrange) => {
  arrange();
  expect(await searchAddress('Сансар')).toEqual([]);
  expect(await reverseGeocode(47.9, 106.9)).toBeNull();
});
