/*
 * Tests the tour as a whole, with an empty component in place of the composer's content. The
 * server's answers are delayed or broken through `control`, and the tests then look at two things:
 * whether a dialog is on the screen, and which steps the server has recorded.
 */
import { GetTooltipsDocument } from '@korvane/gql';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { useEditorContext } from '../../../components/editor/editor-context';
import { goBack, navigationRef } from '../../../navigation/service';
import { FeatureOnboarding } from '../../../store/feature-onboarding-slice';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
} from '../../../testing/application';
import { getPostCreationFeatureOnboardingStep } from './steps';
import { useStartPostCreationOnboarding } from './use-start-post-creation-onboarding';
import { withFeatureOnboarding } from './with-feature-onboarding';

connectSandbox();
// The tests need a member who hasn't seen a step yet, or the tour wouldn't begin.
beforeEach(() => signIn('new@example.com'));

const Nothing = () => null;

const Composer = withFeatureOnboarding(Nothing, {
  category: FeatureOnboarding.POST_CREATION,
  getSteps: getPostCreationFeatureOnboardingStep,
  useStartOnboarding: useStartPostCreationOnboarding,
});

const openComposer = () => {
  const screens = [
    { name: 'GENERAL', component: Composer },
    { name: 'GIF_GALLERY', component: Nothing },
  ];
  return render(<Screens screens={screens} />, { wrapper: Providers });
};

/**
 * Asks the server itself. With `no-cache`, the answer neither comes from the cache that the tour
 * reads nor changes it.
 */
const readSeenSteps = async () => {
  const { data } = await queryClient.query(GetTooltipsDocument, {
    variables: { category: 'post_creation' },
    fetchPolicy: 'no-cache',
  });
  return data?.getTooltips?.results?.map((tooltip) => tooltip?.name);
};

/**
 * That no dialog appears can't be waited for, so the tests let some time pass. It must be longer
 * than the delayed answers, which take 200 ms.
 */
const wait = () => act(() => new Promise((resolve) => setTimeout(resolve, 500)));

test("the tour shows three steps, and isn't repeated", async () => {
  const { unmount } = openComposer();
  await screen.findByText('Add a trade to your post');
  // The first step is recorded as soon as it is visible, before a button is pressed.
  await waitFor(async () => expect(await readSeenSteps()).toEqual(['add_trade']));

  // Escape must not end the tour; the next line would find no button if it did.
  fireEvent.keyDown(window, { key: 'Escape' });
  fireEvent.click(screen.getByText('Next'));
  screen.getByText(/^Share your/);
  fireEvent.click(screen.getByText('Next'));
  screen.getByText('Increase the reach of your post');
  fireEvent.click(screen.getByText('Let’s go!'));
  await wait();
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(await readSeenSteps()).toEqual(['add_trade', 'share_portfolio', 'increase_reach']);

  // The steps seen on the first visit are in the cache while the server is asked again.
  unmount();
  await control('answers', { operation: 'getTooltips', kind: 'delay', ms: 200, times: 1 });
  openComposer();
  await wait();
  expect(screen.queryByRole('dialog')).toBeNull();
});

// In the first case an earlier visit has left an answer in the cache, in the second there is none.
// A failed request must not pass for the answer that no step was seen.
test.each([
  ['on this device', true],
  ['on another device', false],
])("without a connection, the tour isn't shown to members who have seen it %s", async (...row) => {
  const [, isHere] = row;
  if (isHere) {
    const { unmount } = openComposer();
    await screen.findByText('Add a trade to your post');
    unmount();
  }
  // The high number makes repeated requests fail as well.
  await control('answers', { operation: 'getTooltips', kind: 'network', times: 99 });
  openComposer();
  await wait();
  expect(screen.queryByRole('dialog')).toBeNull();
  // Nor while the failed request is repeated.
  await act(() => queryClient.refetchQueries(['getTooltips']).catch(() => {}));
  await wait();
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('the tour takes the focus from the empty text, and gives it back', async () => {
  const { current: editor } = renderHook(useEditorContext).result;
  editor.focus();
  openComposer();
  await screen.findByText('Add a trade to your post');
  // The tour has taken the focus. Three presses later it is over, and the editor must have the
  // focus again.
  expect(editor.isWriting()).toBe(false);
  for (const name of ['Next', 'Next', 'Let’s go!']) fireEvent.click(screen.getByText(name));
  expect(editor.isWriting()).toBe(true);
});

test('the tour waits while another screen is open', async () => {
  await control('answers', { operation: 'getTooltips', kind: 'delay', ms: 200, times: 1 });
  openComposer();
  // Leaves the screen before the delayed answer arrives, so the tour is started while its screen
  // is out of sight.
  act(() => navigationRef.current?.navigate('GIF_GALLERY'));
  await wait();
  expect(screen.queryByRole('dialog')).toBeNull();
  // A step that nobody could see must not be recorded, or it would be lost for the member.
  expect(await readSeenSteps()).toEqual([]);

  act(() => goBack());
  await screen.findByText('Add a trade to your post');
});
