import { launchImageLibraryAsync } from 'expo-image-picker';

import { imageProblem, pickImage } from './pick-image';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('expo-file-system', () => ({
  File: class {
    size = 900;
  },
}));

test.each([
  ['IMG_1.HEIC', 'image/heic', 'file:///a.jpeg', 'IMG_1.jpg', 'image/jpeg'],
  ['v1.2.webp', 'image/webp', 'file:///a.webp', 'v1.2.jpg', 'image/jpeg'],
  ['scan.png', 'image/png', 'file:///a.png', 'scan.png', 'image/png'],
])(
  'a picked %s is described as the re-encoded file',
  async (fileName, mimeType, uri, name, type) => {
    const original = { fileName, mimeType, fileSize: 20_000_000, width: 1, height: 1 };
    jest
      .mocked(launchImageLibraryAsync)
      .mockResolvedValue({ canceled: false, assets: [{ uri, ...original }] });

    expect(await pickImage()).toEqual({ uri, name, type, size: 900 });
  },
);

test.each([
  [{ type: 'image/heic', size: 10_485_760 }, null],
  [{}, null],
  [{ type: 'image/png', size: 10_485_761 }, 'Файл 10MB-аас бага байх ёстой.'],
  [{ type: 'video/mp4', size: 10_485_761 }, 'Зөвхөн зураг (JPG/PNG) ачаална уу.'],
])('%j: %s', (file, problem) => {
  expect(imageProblem({ uri: 'file:///1', ...file })).toBe(problem);
});
