import { imageProblem } from './pick-image';

test.each([
  [{ type: 'image/heic', size: 10_485_760 }, null],
  [{}, null],
  [{ type: 'image/png', size: 10_485_761 }, 'Файл 10MB-аас бага байх ёстой.'],
  [{ type: 'video/mp4', size: 10_485_761 }, 'Зөвхөн зураг (JPG/PNG) ачаална уу.'],
])('%j: %s', (file, problem) => {
  expect(imageProblem({ uri: 'file:///1', ...file })).toBe(problem);
});
