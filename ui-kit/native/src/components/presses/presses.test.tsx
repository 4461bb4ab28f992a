import { createEvent, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { FlatList } from 'react-native';
import { Touchable } from '../Touchable';
import { Typography } from '../Typography/Typography';
import { useListRow } from './use-list-row';

const HERE = { clientX: 100, clientY: 100 };
const BELOW = { clientX: 100, clientY: 150 };

/** No test waits: each press says when it happens. */
let now = 0;
const pressed: string[] = [];
jest.spyOn(performance, 'now').mockImplementation(() => now);
beforeEach(() => {
  now += 10_000;
  pressed.length = 0;
});

const press = (name: string, time: number, place = HERE) => {
  now += time;
  const control = screen.getByText(name);
  for (const type of ['pointerDown', 'mouseDown', 'mouseUp', 'click'] as const) {
    const event = createEvent[type](control, { ...place, detail: 1 });
    Object.defineProperties(event, {
      timeStamp: { value: now },
      pageX: { value: place.clientX },
      pageY: { value: place.clientY },
    });
    fireEvent(control, event);
  }
};

type ControlProps = {
  name: string;
  role?: 'button' | 'menuitem';
  group?: string;
  onPress?: () => void;
};

const Control = ({ name, role = 'button', group, onPress }: ControlProps) => (
  <Touchable
    accessibilityRole={role}
    onPress={() => {
      pressed.push(name);
      onPress?.();
    }}
    pressGroup={group}
  >
    <Typography>{name}</Typography>
  </Touchable>
);

/** Controls that replace each other when they are pressed. */
const Sequence = ({ names, group }: { names: string[]; group?: string }) => {
  const [step, setStep] = useState(0);
  const name = names[step] ?? 'End';
  return <Control group={group} key={step} name={name} onPress={() => setStep(step + 1)} />;
};

const List = ({ names }: { names: string[] }) => (
  <FlatList
    CellRendererComponent={useListRow()}
    data={names}
    keyExtractor={(name) => name}
    renderItem={({ item }) => <Control name={item} />}
  />
);

test.each([
  ['further quick presses', 0, [480, 480], HERE, ['Ask']],
  ['a later press', 0, [520], HERE, ['Ask', 'Delete']],
  ['a press on what has just appeared', 700, [300], HERE, ['Ask']],
  ['a press elsewhere', 0, [120], BELOW, ['Ask', 'Delete']],
])('%s, where another control was pressed', (_, delay, times, place, expected) => {
  const { rerender } = render(<Control key="question" name="Ask" />);
  press('Ask', 400);
  now += delay;
  rerender(<Control key="answer" name="Delete" />);
  for (const time of times) press('Delete', time, place);
  expect(pressed).toEqual(expected);
});

test('quick presses count for the same control, for controls of one group, and without a finger', () => {
  const names = ['Back from here', 'Back from there'];
  render(
    <>
      <Control name="Like" />
      <Control name="Choose" role="menuitem" />
      <Sequence group="back" names={names} />
    </>,
  );
  press('Like', 400);
  press('Like', 150);
  press('Back from here', 150, BELOW);
  press('Back from there', 150, BELOW);
  // Screen readers send only a click.
  fireEvent.click(screen.getByText('Like'));
  const option = screen.getByRole('menuitem');
  fireEvent.keyDown(option, { key: 'Enter' });
  fireEvent.keyUp(option, { key: 'Enter' });
  expect(pressed).toEqual(['Like', 'Like', ...names, 'Like', 'Choose']);
});

test('a row that has moved, or has replaced another one, takes no press for a moment', () => {
  const { rerender } = render(<List names={['Ada', 'Ben']} />);
  press('Ada', 400);
  now += 1000;
  rerender(<List names={['Eve', 'Ada', 'Ben', 'Kim']} />);
  press('Eve', 300, BELOW);
  for (const name of ['Ada', 'Ben', 'Kim']) press(name, 0, BELOW);
  press('Eve', 60);
  // The clock of the touches has stopped while the phone slept.
  press('Ben', -3_600_000, BELOW);
  expect(pressed).toEqual(['Ada', 'Kim', 'Eve', 'Ben']);
});
