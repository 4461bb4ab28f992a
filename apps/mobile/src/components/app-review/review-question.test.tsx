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
const findQuestion = () => screen.queryByText('Do you enjoy using korvane?');

test('members are asked, not those who are new or have left', async () => {
  render(<AppReviewContainer />, { wrapper: Providers });
  await ask('fresh@example.com');
  expect(findQuestion()).toBeNull();
  await ask('demo@example.com');
  expect(findQuestion()).toBeTruthy();
  await act(() => ClientAuth.logout());
  expect(findQuestion()).toBeNull();
  await signIn('demo@example.com');
  expect(findQuestion()).toBeNull();
});
