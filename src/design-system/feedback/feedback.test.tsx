import { act, fireEvent, render, renderHook, screen, within } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { Tap } from '@/design-system/controls/tap';
import { ModalLayer } from '@/design-system/sheets/modal-layer';

import { ToastProvider, useToast } from './toast';
import { useConfirm } from './use-confirm';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

describe('toasts', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const shown = () => screen.queryAllByText(/./).map((text) => text.props.children);

  test('stack oldest first, each for its own time, behind an API that never changes', () => {
    const { result } = renderHook(useToast, { wrapper: ToastProvider });
    const toast = result.current;

    act(() => toast.success('нэг'));
    wait(1000);
    act(() => toast.error('хоёр'));
    wait(1799);
    expect(shown()).toEqual(['нэг', 'хоёр']);
    wait(1);
    expect(shown()).toEqual(['хоёр']);
    wait(1000);
    expect(shown()).toEqual([]);
    expect(result.current).toBe(toast);
  });

  test('the timer of a closed toast leaves a newer, equal one alone', () => {
    const { result } = renderHook(useToast, { wrapper: ToastProvider });

    act(() => result.current.info('нэг'));
    press('Хаах');
    expect(shown()).toEqual([]);
    wait(1000);
    act(() => result.current.info('нэг'));
    wait(1800);

    expect(shown()).toEqual(['нэг']);
  });

  test('show inside an open window, which would cover them, and outlive it', () => {
    function Window() {
      const toast = useToast();
      return (
        <ModalLayer onClose={jest.fn()}>
          <Tap aria-label="Хадгалах" onPress={() => toast.error('нэг')} />
        </ModalLayer>
      );
    }
    render(<Window />, { wrapper: ToastProvider });

    press('Хадгалах');
    expect(within(screen.UNSAFE_getByType(Modal)).getByText('нэг')).toBeOnTheScreen();
    expect(shown()).toEqual(['нэг']);

    screen.rerender(<></>);
    expect(shown()).toEqual(['нэг']);
  });
});

describe('a question', () => {
  function Asker({ onAnswer }: { onAnswer: (yes: boolean) => void }) {
    const { confirm, element } = useConfirm();
    return (
      <>
        <Tap aria-label="Асуух" onPress={() => confirm({ title: 'Цуцлах уу?' }).then(onAnswer)} />
        {element}
      </>
    );
  }

  test.each([
    ['the confirm button', () => press('Тийм'), true],
    ['the cancel button', () => press('Болих'), false],
    [
      'the backdrop',
      () => fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true })),
      false,
    ],
    ['the back action', () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose'), false],
  ])('is answered and closed by %s', async (_, answer, yes) => {
    const onAnswer = jest.fn();
    render(<Asker onAnswer={onAnswer} />);
    press('Асуух');

    await act(async () => answer());

    expect(onAnswer.mock.calls).toEqual([[yes]]);
    expect(screen.queryByText('Цуцлах уу?')).toBeNull();
  });
});
