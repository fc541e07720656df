import { bindToScreen } from './screen-nav';

test('a covered screen opens nothing, and leaves only once the user is back on it', () => {
  const nav = { go: jest.fn(), back: jest.fn(), openSection: jest.fn(), canGoBack: () => true };
  const { screenNav, resume } = bindToScreen(nav, () => false);

  screenNav.go('/next');
  screenNav.openSection('/admin/users');
  resume();
  screenNav.go('/list', { replace: true });
  expect(nav.go).not.toHaveBeenCalled();
  expect(nav.openSection).not.toHaveBeenCalled();

  resume();
  resume();
  expect(nav.go.mock.calls).toEqual([['/list', { replace: true }]]);
});
