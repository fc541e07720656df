// What only the native side does: its animation driver, players, web views and HTTP library.
import { control } from '../../dev-backend/control';
import { SCREEN } from './phone/screen';
import { nameOf, roleOf, scrollsDown, type View } from './phone/view';
import { expect, test } from './test';

test('a product card takes a tap however far its strip has drifted', async ({ phone }) => {
  const products = control.list('products').map(({ name }) => name);
  const isCardInSight = (view: View) =>
    roleOf(view) === 'button' &&
    products.includes(nameOf(view)) &&
    Math.abs(phone.centreOf(view).x - SCREEN.width / 2) < SCREEN.width / 2;

  phone.prepare('household');
  await phone.launch();
  await phone.find('a product card', isCardInSight);
  phone.app.runtime.clock.skip(25_000);
  await phone.rest();

  const card = await phone.find('a product card', isCardInSight);
  expect(card.x - phone.centreOf(card).x, 'the drift').toBeGreaterThan(500);
  await phone.tap(card);
  await phone.isAt('/user/shop');
});

test('a video is loaded only once it comes near the screen', async ({ phone }) => {
  const urls = Array.from({ length: 12 }, (_, index) => `https://media.test/${index}.mp4`);
  control.clear('videos');
  urls.forEach((url, order) =>
    control.put(`videos/${order}`, { title: `Видео ${order}`, url, order, published: true }),
  );
  phone.prepare('household');
  await phone.launch({ link: 'velmora:///videos' });
  const { device, renderer } = phone.app;

  await expect.poll(() => device.loadedVideos).toEqual(urls.slice(0, 5));

  const last = await phone.find('the last video', (view) => nameOf(view) === 'Видео 11');
  renderer.scroll(await phone.find('the list', scrollsDown), last.y - SCREEN.height);
  await expect.poll(() => device.loadedVideos).toContain(urls[11]);
  expect(device.loadedVideos).not.toContain(urls[5]);
});

test('address search finds places, and its map outlives its renderer', async ({ phone }) => {
  phone.prepare('pendingWithAddress');
  await phone.launch();
  await phone.go('/address');

  await phone.fill({ 'Хаягаа хайх (гудамж, байр, дугаар)…': 'зайсан' });
  await phone.sees(/Зайсан/);

  const isMap = ({ name }: View) => name === 'RNCWebView';
  const map = await phone.find('the map', isMap);
  phone.app.renderer.dispatch(map, 'topRenderProcessGone', { didCrash: false });
  await phone.find('a new map', (view) => isMap(view) && view.tag !== map.tag);
});
