import { fireEvent, render, screen } from '@testing-library/react-native';

import { answerDocument } from '@/testing/fake-live';

import { IntroVideoCard } from './intro-video-card';

const mockPlayer = { play: jest.fn() };
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: () => null }));
jest.mock('react-native-webview', () => ({ WebView: () => null }));

const VIDEO = { kind: 'video', url: 'https://cdn.example/intro.mp4' };
const publish = (stats: object) => answerDocument('public/landingStats', stats);
const posterCard = () => screen.queryByRole('button', { name: 'Танилцуулга видео' });

beforeEach(() => {
  mockPlayer.play.mockClear();
  render(<IntroVideoCard audience="soh" />);
});

test('a video plays at once unless autoplay is off, and after a tap whatever the switch says', () => {
  publish({ introMedia: { soh: VIDEO } });
  expect(mockPlayer.play).toHaveBeenCalledTimes(1);

  publish({ introMedia: { soh: VIDEO }, introAutoPlayEnabled: false });
  fireEvent.press(screen.getByRole('button'));
  expect(mockPlayer.play).toHaveBeenCalledTimes(2);
  expect(posterCard()).toBeNull();

  publish({ introMedia: { soh: null, org: VIDEO } });
  expect(screen.toJSON()).toBeNull();
});

test('an item of an unknown kind waits for a tap, and a picture takes none', () => {
  publish({ introMedia: { soh: { ...VIDEO, kind: 'stream' } } });
  expect(posterCard()).toBeOnTheScreen();

  publish({ introMedia: { soh: { ...VIDEO, kind: 'image' } } });
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.queryByText('ТАНИЛЦУУЛГА')).toBeNull();
  expect(mockPlayer.play).not.toHaveBeenCalled();
});
