import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { launchCameraAsync } from 'expo-image-picker';

import { fakeServer } from '@/testing/fake-server';

import { EvidenceTile } from './evidence-tile';

jest.mock('expo-file-system', () => ({
  File: class {
    arrayBuffer = async () => new ArrayBuffer(8);
  },
}));
jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: async () => ({ granted: true }),
  launchCameraAsync: jest.fn(),
}));

/** A tile whose uploads wait until the test lets each go, to the storage address it names. */
function setUp() {
  const grants: ((key: string) => void)[] = [];
  fakeServer(
    {
      getR2UploadUrl: () =>
        new Promise((resolve) => grants.push((key) => resolve({ key, uploadUrl: key }))),
    },
    (url) => new Response(null, { status: url === 'refused' ? 500 : 200 }),
  );
  const onChange = jest.fn();
  const onError = jest.fn();
  render(<EvidenceTile label="Шил" photo={{}} onChange={onChange} onError={onError} />);

  async function shoot(uri: string) {
    const waiting = grants.length;
    jest
      .mocked(launchCameraAsync)
      .mockResolvedValue({ canceled: false, assets: [{ uri, width: 1, height: 1 }] });
    fireEvent.press(screen.getByRole('button'));
    await waitFor(() => expect(grants).toHaveLength(waiting + 1));
    return (key: string) =>
      act(async () => {
        grants[waiting]?.(key);
        await new Promise((resolve) => setImmediate(resolve));
      });
  }
  return { shoot, onChange, onError };
}

test.each(['old-key', 'refused'])('an overtaken upload (%s) stays silent', async (outcome) => {
  const { shoot, onChange, onError } = setUp();
  const finishFirst = await shoot('first');
  const finishSecond = await shoot('second');
  await finishFirst(outcome);
  await finishSecond('new-key');

  await waitFor(() =>
    expect(onChange.mock.calls.flat()).toEqual([
      { previewUrl: 'first', uploading: true },
      { previewUrl: 'second', uploading: true },
      { path: 'new-key', previewUrl: 'second', uploading: false },
    ]),
  );
  expect(onError).not.toHaveBeenCalled();
});

test('a failed upload empties the tile and says why', async () => {
  const { shoot, onChange, onError } = setUp();
  await (
    await shoot('only')
  )('refused');

  await waitFor(() =>
    expect(onError).toHaveBeenCalledWith('Зураг хуулахад алдаа гарлаа (R2 500).'),
  );
  expect(onChange).toHaveBeenLastCalledWith({});
});
