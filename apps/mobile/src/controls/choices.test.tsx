/*
 * Checks what checkboxes, cards and switches report when pressed, and how they treat being
 * disabled. Each test renders a control with a mock as `onChange` and compares the recorded calls,
 * so a surplus call fails as well as a missing one. Where a control must react to its parent, the
 * test renders it again with other props.
 */
import { Touchable } from '@korvane/ui-kit';
import { createEvent, fireEvent, render, screen } from '@testing-library/react';
import { Checkbox } from './Checkbox';
import { CheckboxCard } from './CheckboxCard';
import { Switch } from './Switch';

test('a card reports the new value, and which of its parts was pressed', () => {
  const change = jest.fn();
  render(<CheckboxCard name="public" onChange={change} testID="card" text="Public" value />);
  const card = screen.getByTestId('card');
  fireEvent.click(card);
  fireEvent.click(card.querySelector('[role=checkbox]') as Element);
  fireEvent.keyDown(card, { key: ' ' });
  // The parent never passes on the new value, so each press starts from `true` again and reports
  // `false`. The third argument still holds the old value. The space key counts as a press on the
  // card itself, hence `title`.
  expect(change.mock.calls).toEqual([
    [false, 'public', { name: 'public', value: true, type: 'title' }],
    [false, 'public', { name: 'public', value: true, type: 'checkBox' }],
    [false, 'public', { name: 'public', value: true, type: 'title' }],
  ]);
});

test('a disabled checkbox ignores a press', () => {
  const change = jest.fn();
  const { rerender } = render(<Checkbox disabled name="tax" onChange={change} />);
  fireEvent.click(screen.getByRole('checkbox'));
  rerender(<Checkbox name="tax" onChange={change} />);
  fireEvent.click(screen.getByRole('checkbox'));
  expect(change.mock.calls).toEqual([[true, 'tax']]);
});

test('a switch moves at once, and follows `value` when that changes', () => {
  const change = jest.fn();
  const { rerender } = render(<Switch onChange={change} value={false} />);
  const isOn = () => screen.getByRole<HTMLInputElement>('switch').checked;
  fireEvent.click(screen.getByRole('switch'));
  expect([isOn(), ...change.mock.calls]).toEqual([true, [true]]);
  // The prop was `false` all along, so passing `false` again would change nothing. It has to
  // become `true` first.
  rerender(<Switch onChange={change} value />);
  rerender(<Switch onChange={change} value={false} />);
  expect(isOn()).toBe(false);
});

test('a switch that gets disabled keeps the focus, but ignores presses', () => {
  const change = jest.fn();
  const { rerender } = render(<Switch onChange={change} value />);
  const control = screen.getByRole<HTMLInputElement>('switch');
  control.focus();
  rerender(<Switch disabled onChange={change} value />);
  fireEvent.click(control);
  // `:enabled` shows that the element isn't disabled in the browser's sense, although the prop is
  // set.
  expect([control.matches(':enabled:focus'), control.checked]).toEqual([true, true]);
  expect(change).not.toHaveBeenCalled();
});

test('a keyboard changes a switch, also after a finger has slid off it and pressed something else', () => {
  const change = jest.fn();
  render(
    <>
      <Switch onChange={change} />
      <Touchable accessibilityRole="button" onPress={() => {}} />
    </>,
  );
  const control = screen.getByRole('switch');
  const other = screen.getByRole('button');
  // The finger goes down on the switch but is lifted over the button, so no click on the switch
  // follows.
  const touch = createEvent.mouseDown(control);
  // Two touches in the same millisecond, which only a test can make, would count as one.
  Object.defineProperty(touch, 'timeStamp', { value: touch.timeStamp - 1000 });
  fireEvent(control, touch);
  fireEvent.mouseUp(other);
  fireEvent.mouseDown(other);
  fireEvent.mouseUp(other);
  fireEvent.click(other, { detail: 1 });
  // Without `detail` it is 0, as in clicks that a keyboard causes. The click on the button has 1,
  // like a real press.
  fireEvent.click(control);
  expect(change.mock.calls).toEqual([[true]]);
});
