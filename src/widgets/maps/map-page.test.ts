import { mapPage, readMapMessage } from './map-page';

test.each([
  ['{"type":"marker","id":7}', { type: 'marker', id: 7 }],
  ['{"type":"map","lng":106.9,"lat":0}', { type: 'map', lng: 106.9, lat: 0 }],
  ['{"type":"marker"}', null],
  ['{"type":"map","lng":"east","lat":1}', null],
  ['null', null],
  ['<', null],
])('the page text %s reads as %j', (text, message) => {
  expect(readMapMessage(text)).toEqual(message);
});

test("the library's text cannot close its script element", () => {
  const page = mapPage({ js: 'const tag = "</ScRiPt>";', css: '' }, '{}');
  expect(page).toContain('const tag = "<\\/ScRiPt>";');
});
