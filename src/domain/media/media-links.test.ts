import { settings } from '@/settings';

import { cloudinaryPosterUrl, introPosterUrl, playableVideoUrl, youtubeId } from './media-links';

const ID = 'aB3_-6789xy';
const SHORT_LINK = `https://${settings.videoShortLinkHost}/${ID}`;
const UPLOADS = `https://${settings.mediaDeliveryHost}/cloud/video/upload/`;

test.each([
  [`${SHORT_LINK}z`, ID],
  [`https://any.example/watch?list=1&v=${ID}`, ID],
  [`https://any.example/shorts/${ID}`, ID],
  [`https://any.example/embed/AAAAAAAAAAA?v=${ID}`, ID],
  [`https://any.example/watch?v=${ID.slice(1)}`, null],
  [SHORT_LINK.replace('.', '-'), null],
  [`${UPLOADS}v1/introduction.mp4`, null],
  [undefined, null],
])('the video id in %s is %s', (url, id) => {
  expect(youtubeId(url)).toBe(id);
});

test.each([
  ['intro/clip.MP4', 'intro/clip.MP4', 'so_2/intro/clip.jpg'],
  ['clip.m3u8#t=2', 'clip.m3u8#t=2', 'so_2/clip.jpg'],
  ['clip.mov?x=1.2', 'clip.mp4?x=1.2', 'so_2/clip.jpg'],
  ['v1.2/clip', 'v1.2/clip.mp4', 'so_2/v1.2/clip.jpg'],
  ['clip.tar.gz', 'clip.tar.mp4', 'so_2/clip.tar.jpg'],
])('the upload %s plays as %s behind %s', (stored, played, poster) => {
  expect(playableVideoUrl(UPLOADS + stored)).toBe(UPLOADS + played);
  expect(cloudinaryPosterUrl(UPLOADS + stored)).toBe(UPLOADS + poster);
});

test.each([
  'https://other.example/cloud/video/upload/clip.mov',
  `${UPLOADS.replace('/video/', '/image/')}clip.mov`,
])('%s is left alone', (url) => {
  expect([playableVideoUrl(url), cloudinaryPosterUrl(url)]).toEqual([url, null]);
});

test.each([
  ['video', SHORT_LINK, 'own.jpg', 'own.jpg'],
  ['video', SHORT_LINK, '', `${settings.videoThumbnailUrl}/vi/${ID}/hqdefault.jpg`],
  ['video', `${UPLOADS}clip.mov`, undefined, `${UPLOADS}so_2/clip.jpg`],
  [undefined, SHORT_LINK, undefined, null],
] as const)('an intro of kind %s at %s with the poster %j shows %s', (kind, url, poster, shown) => {
  expect(introPosterUrl({ kind, url, poster })).toBe(shown);
});
