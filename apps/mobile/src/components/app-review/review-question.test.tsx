import { ClientAuth } from '@korvane/auth';
import { act, render, screen } from '@testing-library/react';
import { connectSandbox, Providers, signIn } from '../../testing/application';
import { AppReviewContainer } from './AppReviewContainer';
import { AppReview } from './app-review';

connectSandbox();

const ask = async (email: string) => {
  await signIn(email);
  await act(async () => AppReview.instance().events.emit('open', { mode: 'with-negative-filter' }));
};
const QUESTION = 'Do you enjoy using korvane?';
const findQuestion = () => screen.queryByText(QUESTION);

test('a member is asked, but not a new one, and signing out closes the question', async () => {
  render(<AppReviewContainer />, { wrapper: Providers });
  await ask('demo@example.com');
  expect(await screen.findByText(QUESTION)).toBeTruthy();
  await act(() => ClientAuth.logout());
  expect(findQuestion()).toBeNull();
  await signIn('demo@example.com');
  expect(findQuestion()).toBeNull();
  await act(() => ClientAuth.logout());
  await ask('fresh@example.com');
  expect(findQuestion()).toBeNull();
});
