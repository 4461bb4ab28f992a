import { type ConfirmationOptions, useConfirmation } from '@korvane/utils';
import { createEvent, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { SLIDE_MS } from '../../controls/BottomSheet/sheet-state';
import { Providers as wrapper } from '../../testing/application';
import { initConfirmation } from './init-confirmation';

initConfirmation();

const Question = ({ options }: { options: ConfirmationOptions }) => {
  const [dialog, ask] = useConfirmation(options);
  return (
    <>
      <Text onPress={ask}>Ask</Text>
      {dialog}
    </>
  );
};

const ask = async (options: ConfirmationOptions) => {
  render(<Question options={options} />, { wrapper });
  fireEvent.click(screen.getByText('Ask'));
  await screen.findByRole('dialog');
};

test.each<[ConfirmationOptions, string]>([
  [{}, 'ConfirmBackAre you sure?Delete'],
  [{ title: '', buttonText: '', text: '', acceptButtonText: '' }, 'BackAre you sure?Delete'],
  [
    { title: 'Portfolio', buttonText: 'No', text: 'Delete it?', acceptButtonText: 'Yes' },
    'PortfolioNoDelete it?Yes',
  ],
])('the confirmation with %p shows "%s"', async (options, text) => {
  await ask(options);
  expect(screen.getByTestId('bottomSheet').textContent).toBe(text);
});

test.each([
  ['Delete', ['yes']],
  ['Back', ['no']],
])('%s closes the confirmation and calls the callback once', async (button, expected) => {
  const answers: string[] = [];
  await ask({ accept: () => answers.push('yes'), cancel: () => answers.push('no') });
  fireEvent.click(screen.getByText(button));
  fireEvent.click(screen.getByText(button));
  expect(answers).toEqual(expected);
  expect(screen.getByRole<HTMLElement>('dialog').inert).toBe(true);
});

test('a finger can’t accept a question until 350 ms after its sheet has come to rest', async () => {
  const opened = 1000;
  jest.spyOn(performance, 'now').mockReturnValue(opened);
  const accept = jest.fn();
  await ask({ accept });
  const press = (time: number) => {
    const button = screen.getByText('Delete');
    const event = createEvent.click(button, { detail: 1 });
    Object.defineProperty(event, 'timeStamp', { value: opened + SLIDE_MS + time });
    fireEvent(button, event);
  };
  press(350);
  expect(accept).not.toHaveBeenCalled();
  press(450);
  expect(accept).toHaveBeenCalledTimes(1);
});
