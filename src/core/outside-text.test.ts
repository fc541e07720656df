import { dialLink, href, isDocumentId, mailLink } from './outside-text';

test.each(['', 'a/b', '.', '..', '__name__', undefined, ['a']])('%p is no document id', (id) => {
  expect(isDocumentId(id)).toBe(false);
});

test('route parameters cannot change the route', () => {
  expect(
    href('/ctr/pickup/[orderId]/qr', { orderId: '../a?b', verifId: 'x&y=1', from: undefined }),
  ).toBe('/ctr/pickup/..%2Fa%3Fb/qr?verifId=x%26y%3D1');
});

test('a dial link keeps only digits and the plus', () => {
  expect(dialLink('+976 9911-2233;*#?x=')).toBe('tel:+97699112233');
});

test('a mail link carries the address and nothing else', () => {
  expect(mailLink('a+b@c.mn?cc=x@y.mn&body=hi')).toBe(
    'mailto:a%2Bb@c.mn%3Fcc%3Dx%40y.mn%26body%3Dhi',
  );
});
