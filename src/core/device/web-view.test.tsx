import { fireEvent, render, screen } from '@testing-library/react-native';

import { WebView } from './web-view';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const ORIGIN = 'https://tiles.example';

function show(onMessage?: (text: string) => void) {
  const source = { html: '<head></head>', baseUrl: `${ORIGIN}/` };
  render(<WebView title="Map" source={source} origins={[ORIGIN]} onMessage={onMessage} />);
  return screen.getByLabelText('Map');
}

test("hands over the text of the page's messages", () => {
  const onMessage = jest.fn();
  fireEvent(show(onMessage), 'message', { nativeEvent: { data: 'hello' } });
  expect(onMessage.mock.calls).toEqual([['hello']]);
});

test.each([
  ['about:blank', true],
  [`${ORIGIN}/styles/liberty`, true],
  [`${ORIGIN}.evil.test/`, false],
  ['https://other.example/', false],
])('the page may go to %s: %s', (url, allowed) => {
  expect(fireEvent(show(), 'shouldStartLoadWithRequest', { url })).toBe(allowed);
});
