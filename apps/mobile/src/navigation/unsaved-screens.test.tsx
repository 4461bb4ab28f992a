import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { useState } from 'react';
import { initConfirmation } from '../components/sheets/init-confirmation';
import { BottomSheet } from '../controls/BottomSheet/BottomSheet';
import { Providers, Screens } from '../testing/application';
import { NativeStack } from './NativeStack';
import * as service from './service';
import { useDiscardQuestion } from './use-discard-question';

// Without their types, because the routes below aren't those of the application.
type Open = (name: string, params?: object) => void;
const navigate = service.navigate as unknown as Open;
const follow = (...target: Parameters<Open>) => service.follow(target as never);
const { getCurrentRoute, goBack, reset } = service;

initConfirmation();

let write: (input: { isUnsaved: boolean; isBusy?: boolean }) => void;

const Form = () => {
  const [input, setInput] = useState({ isUnsaved: true });
  write = setInput;
  return useDiscardQuestion(input);
};
const Page = () => null;
const List = () => {
  const [isOpen, setOpen] = useState(true);
  return <BottomSheet onClose={() => setOpen(false)} open={isOpen} title="Filter" />;
};
const describe = (screens: Record<string, () => React.ReactNode>) =>
  Object.entries(screens).map(([name, component]) => ({ name, component }));
const Main = () => <NativeStack screens={describe({ FEED: Page, PROFILE: Form, LIST: List })} />;
const Editor = () => <NativeStack screens={describe({ FORM: Form, HELP: Page })} />;

const start = () =>
  render(<Screens screens={describe({ MAIN: Main, EDITOR: Editor, LOGIN: Page })} />, {
    wrapper: Providers,
  });
const isAt = (name: string) => waitFor(() => expect(getCurrentRoute()?.name).toBe(name));
const answer = async (name: string) => {
  const sheet = await screen.findByRole<HTMLElement>('dialog', { name: 'Discard input?' });
  await waitFor(() => expect(sheet.inert).toBe(false));
  fireEvent.click(within(sheet).getByRole('button', { name }));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
};

const WAYS: [what: string, from: string, open: () => void][] = [
  ['a link', 'FORM', () => follow('MAIN', { screen: 'FEED' })],
  ['a button on a screen above', 'HELP', () => navigate('MAIN')],
];
test.each(WAYS)(
  '%s asks before it closes a form, and opens its screen after "Discard input"',
  async (_, from, open) => {
    start();
    act(() => navigate('EDITOR'));
    if (from === 'HELP') act(() => navigate('HELP'));
    act(open);
    await answer('Back');
    await isAt(from);
    act(open);
    // Another press while the question is open.
    act(open);
    await answer('Discard input');
    await isAt('FEED');
  },
);

test.each([
  ['the form itself, after saving', () => navigate('MAIN'), 'FEED'],
  ['going back from code', goBack, 'FEED'],
  ['signing out', () => reset({ index: 0, routes: [{ name: 'LOGIN' }] }), 'LOGIN'],
])('%s closes a form without a question', async (_, leave, expected) => {
  start();
  act(() => navigate('EDITOR'));
  act(leave);
  await isAt(expected);
});

test('a link that is pressed while a form is being saved opens afterwards', async () => {
  start();
  act(() => navigate('EDITOR'));
  act(() => write({ isBusy: true, isUnsaved: true }));
  act(() => follow('MAIN'));
  await isAt('FORM');
  act(() => write({ isUnsaved: false }));
  await isAt('FEED');
});

test('a link to another screen of the same stack opens above a form', async () => {
  start();
  act(() => follow('MAIN', { screen: 'PROFILE' }));
  await isAt('PROFILE');
  act(() => follow('MAIN', { screen: 'FEED' }));
  await isAt('FEED');
  act(goBack);
  await isAt('PROFILE');
});

test('a link closes the sheet that is open above its screen', async () => {
  start();
  act(() => navigate('MAIN', { screen: 'LIST' }));
  await screen.findByRole('dialog', { name: 'Filter' });
  act(() => follow('LOGIN'));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});
