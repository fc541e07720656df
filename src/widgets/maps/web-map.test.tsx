import { act, render, screen } from '@testing-library/react-native';

import { settings } from '@/settings';

import { WebMap } from './web-map';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const MARKER = { id: 7, lat: 47.9, lng: 106.9 };

const webView = async () => (await screen.findByLabelText('Газрын зураг')).props;

test('passes on taps and ignores whatever else the page sends', async () => {
  const onMarkerPress = jest.fn();
  const onMapPress = jest.fn();
  render(<WebMap onMarkerPress={onMarkerPress} onMapPress={onMapPress} />);
  const { onMessage } = await webView();

  const messages = [
    '{"type":"marker","id":7}',
    '{"type":"map","lng":106.9,"lat":47.9}',
    '{"type":"marker"}',
    '{"type":"map","lng":"x"}',
    '{"type":"ready"}',
    'null',
    '<',
  ];
  act(() => messages.forEach((data) => onMessage({ nativeEvent: { data } })));

  expect(onMarkerPress.mock.calls).toEqual([['7']]);
  expect(onMapPress.mock.calls).toEqual([[106.9, 47.9]]);
});

test('writes a new page only when what it shows has changed', async () => {
  render(<WebMap markers={[MARKER]} />);
  const { source } = await webView();

  screen.rerender(<WebMap markers={[{ ...MARKER }]} />);
  expect((await webView()).source === source).toBe(true);

  screen.rerender(<WebMap markers={[{ ...MARKER, lat: 48 }]} />);
  expect((await webView()).source.html.includes('"lat":48')).toBe(true);
});

test.each([
  ['about:blank', true],
  [`${settings.tileUrl}/styles/liberty`, true],
  [`${settings.tileUrl}.evil.test/`, false],
  ['https://example.test/', false],
])('the page may go to %s: %s', async (url, allowed) => {
  render(<WebMap />);
  expect((await webView()).onShouldStartLoadWithRequest({ url })).toBe(allowed);
});
