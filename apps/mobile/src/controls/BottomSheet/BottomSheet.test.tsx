import { act, fireEvent, render, screen } from '@testing-library/react';
import { Providers as wrapper } from '../../testing/application';
import { answerBack } from '../../utils/back-handlers';
import { BottomSheet, type BottomSheetProps } from './BottomSheet';
import { SLIDE_MS } from './sheet-state';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = () => act(() => jest.advanceTimersByTime(SLIDE_MS));
const touchPage = () =>
  fireEvent.click(screen.getByRole('dialog').firstElementChild ?? document.body);

test.each<[BottomSheetProps, string, string]>([
  [{ open: true }, 'Options', 'Close'],
  [{ open: true, title: '', buttonText: '' }, '', 'Close'],
  [{ open: true, title: 'Currency', buttonText: 'Back' }, 'Currency', 'Back'],
])('a sheet with %p shows the given texts, or the defaults', (props, title, button) => {
  render(<BottomSheet {...props} />, { wrapper });
  expect(screen.getByTestId('bottomSheet').textContent).toBe(title + button);
});

test('each way of closing calls its handler, and only `open` closes the sheet', () => {
  const close = jest.fn();
  const dismiss = jest.fn();
  const draw = (props: BottomSheetProps) => <BottomSheet onClose={close} {...props} />;
  const { rerender } = render(draw({ open: true, onDismiss: dismiss }), { wrapper });

  touchPage();
  expect([close, dismiss].map((told) => told.mock.calls.length)).toEqual([0, 1]);
  fireEvent.click(screen.getByText('Close'));
  act(() => void answerBack());
  expect([close, dismiss].map((told) => told.mock.calls.length)).toEqual([2, 1]);

  rerender(draw({ open: true }));
  touchPage();
  rerender(draw({ open: false }));
  wait();
  expect([close, dismiss].map((told) => told.mock.calls.length)).toEqual([3, 1]);
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(answerBack()).toBe(false);
});

test('a closing sheet keeps its content, which is mounted anew at the next opening', () => {
  const draw = (open: boolean, text: string) => (
    <BottomSheet open={open}>
      <input placeholder={text} />
    </BottomSheet>
  );
  const { rerender } = render(draw(true, 'Name'), { wrapper });
  fireEvent.change(screen.getByPlaceholderText('Name'), { target: { value: 'Ada' } });
  rerender(draw(false, ''));
  expect(screen.getByPlaceholderText<HTMLInputElement>('Name').value).toBe('Ada');
  rerender(draw(true, 'Name'));
  expect(screen.getByPlaceholderText<HTMLInputElement>('Name').value).toBe('');
});

test('the back button closes the sheet opened last, also after the other one has rendered again', () => {
  const close = jest.fn();
  const draw = (lowerTitle: string) => (
    <>
      <BottomSheet onClose={() => close('lower')} open title={lowerTitle} />
      <BottomSheet onClose={() => close('upper')} open={lowerTitle !== ''} />
    </>
  );
  const { rerender } = render(draw(''), { wrapper });
  rerender(draw('Again'));
  answerBack();
  expect(close.mock.calls).toEqual([['upper']]);
});
