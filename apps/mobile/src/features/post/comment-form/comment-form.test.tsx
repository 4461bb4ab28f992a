/*
 * Checks that comments are neither lost nor published twice when answers are late, refused or
 * lost, and when forms are closed or opened meanwhile. A small screen wraps the real form, and
 * `control` tells the sandbox how to answer the next operations. Most tests sign in, create a
 * post, type and send, then compare the field with what a fresh, uncached query returns. Drafts
 * live in the shared store, which is why a text can move from one opened form to another.
 */
import { CREATE_COMMENT, type FullCommentFragment, GET_COMMENTS } from '@korvane/activities';
import { ClientAuth } from '@korvane/auth';
import { Toast } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { Text } from 'react-native';
import { useCommentFormContext } from '../../../components/comments/comment-form-context';
import { makeScreen } from '../../../navigation/make-screen';
import {
  connectSandbox,
  control,
  leaveOutKeys,
  Providers,
  queryClient,
  Screens,
  signIn,
  store,
} from '../../../testing/application';
import { useAnswerAction } from '../use-answer-action';
import { CommentForm } from './CommentForm';
import { beginEdit } from './corrections';
import { keepCommentDraft } from './drafts';
import { type CommentFormParams, withCommentForm } from './with-comment-form';

connectSandbox();
// Removes spies such as the one on `Toast.error`, so that calls in one test don't count in the
// next.
afterEach(() => jest.restoreAllMocks());

/** The comment that the test edits. */
let sent = { id: 0, message: '' };

/**
 * The three texts stand in for the controls that start a correction, return to a new comment or
 * answer someone. They share the form's context, just as the form below them does.
 */
const component = makeScreen(
  withCommentForm(({ code, initialForm }: CommentFormParams) => {
    const { handleChange } = useCommentFormContext();
    // Reads `sent` when pressed, so a test can fill it after the screen was opened.
    const correct = () => handleChange(beginEdit(sent.id, sent.message));
    const answer = () => handleChange({ editCommentId: undefined, message: '' });
    const answerTo = useAnswerAction();
    // Holds just the fields needed for answering, hence the cast. The ID 2 matches the parent used
    // in the last test.
    const second = { activity: code, id: 2, profile: { username: 'anna' } } as FullCommentFragment;
    return (
      <>
        <Text onPress={correct}>Correct</Text>
        <Text onPress={answer}>Answer</Text>
        <Text onPress={() => answerTo(second)}>Answer the second</Text>
        <CommentForm activity={code} rootParentId={initialForm?.parent} />
      </>
    );
  }),
);

/**
 * Can be called several times without unmounting, which leaves several forms on the page. The
 * result gives access to each one's container.
 */
const open = (initialParams: CommentFormParams) =>
  render(
    <Providers>
      <Screens screens={[{ name: 'THREAD', component, initialParams }]} />
    </Providers>,
  );

/**
 * Throws if more than one form is open, so tests with several forms search within a container.
 */
const getField = () => screen.getByTestId<HTMLTextAreaElement>('POST_COMMENT_TEXT_INPUT');
/**
 * Replaces the whole text of the field; it doesn't append.
 */
const type = (value: string) => fireEvent.change(getField(), { target: { value } });
/**
 * The label also shows whether the form is busy. While a comment is sent the loader replaces it,
 * so the tests wait for 'Post' to vanish and to return.
 */
const send = () => fireEvent.click(screen.getByText('Post'));
/**
 * Bypasses the cache, so the result is what the server stored and not what the app assumes.
 */
const readComments = async (activity: string) => {
  const variables = { activity, languages: [] };
  const { data } = await queryClient.query(GET_COMMENTS, { fetchPolicy: 'no-cache', variables });
  return data?.comments?.results?.map((comment) => comment?.message);
};
/**
 * A post of its own for each test keeps the comments of other tests out of the comparisons.
 */
const addPost = async (): Promise<string> =>
  JSON.parse(await (await control('posts', { count: 1 })).text()).codes[0];

test('a text stays in the form until it was sent, and so does text typed in the meantime', async () => {
  await signIn('demo@example.com');
  open({ code: await addPost() });
  type('One');
  // The request fails without storing anything, so the form must become idle again with the text
  // untouched.
  await control('answers', { operation: 'createComment', kind: 'error', status: 500 });
  send();
  await waitFor(() => expect(screen.queryByText('Post')).toBeNull());
  await screen.findByText('Post');
  expect(getField().value).toBe('One');

  // The delay leaves time to type while the first text is on its way.
  await control('answers', { operation: 'createComment', kind: 'delay', ms: 300 });
  send();
  await waitFor(() => expect(screen.queryByText('Post')).toBeNull());
  type('One more');
  // The answer arrives between two keystrokes.
  const { drafts } = store.getState();
  // The drafts in the store change once the answer is handled, and the microtask types right after
  // that. The subscription has to end first, because typing changes the drafts as well and would
  // trigger it again.
  const stop = store.subscribe(() => {
    if (store.getState().drafts === drafts) return;
    stop();
    queueMicrotask(() => type(`${getField().value}!`));
  });
  await screen.findByText('Post');
  // The sent 'One' is taken off 'One more', which leaves 'more', and the late keystroke adds the
  // exclamation mark.
  expect(getField().value).toBe('more!');
});

// With `done` the server stores the comment even though its answer is late or lost. A stored 'One'
// leaves just the newly typed 'Two' in the field. A refused 'One' comes back in front of it, and
// both lines are then published as a single comment.
test.each<[outcome: string, answer: object, typed: string, left: string, published: string[]]>([
  ['is published', { kind: 'delay', ms: 300, done: true }, 'Two', 'Two', ['One', 'Two']],
  ['is refused', { kind: 'error', status: 500 }, 'Two', 'One\nTwo', ['One\nTwo']],
  ['is published, but unanswered', { kind: 'network', done: true }, 'Two', 'Two', ['One', 'Two']],
])('a comment that is on its way isn’t sent again by other forms, and %s', async (...row) => {
  const [, answer, typed, left, published] = row;
  await signIn('demo@example.com');
  const code = await addPost();
  const earlier = open({ code });
  type('One');
  // Stays open beneath the others until the end, like a page lower in the navigation stack.
  const below = open({ code });
  earlier.unmount();
  await control('answers', { operation: 'createComment', ...answer });
  const sender = open({ code });
  fireEvent.click(within(sender.container).getByText('Post'));
  // The form that sent the comment is gone before the answer arrives, so the outcome has to reach
  // the forms that remain.
  sender.unmount();
  const { container, unmount } = open({ code });
  const field = within(container).getByTestId<HTMLTextAreaElement>('POST_COMMENT_TEXT_INPUT');
  // The text on its way is no longer offered as a draft, and neither open form has a send button.
  expect(field.value).toBe('');
  expect(screen.queryByText('Post')).toBeNull();
  if (typed) fireEvent.change(field, { target: { value: typed } });
  await within(container).findByText('Post');
  expect(field.value).toBe(left);
  // Now `below` is the only form left, so `getField` works again. It must show the same text
  // although nothing was typed in it.
  unmount();
  expect(getField().value).toBe(left);
  send();
  await waitFor(() => expect(getField().value).toBe(''));
  expect(await readComments(code)).toEqual(published);
  below.unmount();
});

test('a comment whose author signs out while it is sent stays a draft, and is stored once', async () => {
  await signIn('demo@example.com');
  const code = await addPost();
  const { unmount } = open({ code });
  type('One');
  await control('answers', { operation: 'createComment', kind: 'delay', ms: 300, done: true });
  send();
  // Waits until the server has stored the comment, so that signing out happens after that but
  // before the app has handled the answer.
  await waitFor(async () => expect(await readComments(code)).toEqual(['One']));
  unmount();
  act(() => ClientAuth.logout());
  await signIn('demo@example.com');
  open({ code });
  // The app never learned the outcome, so the text is offered again. Sending it must recognise the
  // stored comment, which the final comparison proves.
  expect(getField().value).toBe('One');
  send();
  await waitFor(() => expect(getField().value).toBe(''));
  expect(await readComments(code)).toEqual(['One']);
});

test('a comment stays on its way when the answer about the restored session arrives', async () => {
  await signIn('demo@example.com');
  const code = await addPost();
  open({ code });
  type('One');
  await control('answers', { operation: 'createComment', kind: 'delay', ms: 300 });
  send();
  // Saves the same token again while the comment is being sent. This mustn't be taken for a change
  // of member, which would drop the pending comment.
  await act(async () => ClientAuth.saveToken(ClientAuth.getToken() ?? ''));
  type('One more');
  // The sent 'One' is still known as sent, so just the rest of 'One more' remains.
  await waitFor(() => expect(getField().value).toBe('more'));
  expect(await readComments(code)).toEqual(['One']);
});

test('editing a comment keeps text typed while it is saved, and the draft of a new comment', async () => {
  await signIn('demo@example.com');
  const code = await addPost();
  open({ code });
  type('One');
  send();
  await waitFor(() => expect(getField().value).toBe(''));
  const variables = { activity: code, languages: [] };
  const { data } = await queryClient.query(GET_COMMENTS, { fetchPolicy: 'no-cache', variables });
  // The correction needs the ID given by the server, so the comment is read back first.
  sent = { id: data?.comments?.results?.[0]?.id ?? 0, message: 'One' };

  // Walks through both kinds of stored text. 'Begun' is the draft of a new comment and 'Two' an
  // unsaved correction of 'One'. Reopening the correction shows 'Two' again, although it is
  // started with the old message.
  type('Begun');
  fireEvent.click(screen.getByText('Correct'));
  type('Two');
  fireEvent.click(screen.getByText('Answer'));
  expect(getField().value).toBe('');
  fireEvent.click(screen.getByText('Correct'));
  expect(getField().value).toBe('Two');
  await control('answers', { operation: 'updateComment', kind: 'delay', ms: 300 });
  send();
  await waitFor(() => expect(screen.queryByText('Post')).toBeNull());
  // An edit replaces the whole message, so after saving 'Two' the field keeps all of 'Two more'.
  // For a new comment the sent part would be removed.
  type('Two more');
  await screen.findByText('Post');
  expect(getField().value).toBe('Two more');
  send();
  // Nothing unsaved is left after the second save, so the edit ends and the earlier draft returns.
  await waitFor(() => expect(getField().value).toBe('Begun'));
});

test('leaving the page asks first if another window has overwritten the draft', () => {
  open({ code: 'abc' });
  type('Mine');
  // `dispatchEvent` returns false when a listener cancelled the event, which is how a page asks
  // the browser for confirmation.
  const isAsked = () => !window.dispatchEvent(new Event('beforeunload', { cancelable: true }));
  expect(isAsked()).toBe(false);
  // Empties the stored draft without going through the form, as another window would. The form
  // still holds 'Mine', which is now stored nowhere.
  act(() => keepCommentDraft({ code: 'abc' }, ''));
  expect(isAsked()).toBe(true);
});

/**
 * Adds comments with the same text that the device doesn't know: an earlier one, another member's,
 * and one in another place.
 */
const addSimilar = async (message: string, { post: activity, parent }: Thread) => {
  const add = async (place?: number) => {
    const variables = { payload: { activity, message, parent: place } };
    const options = { fetchPolicy: 'no-cache', variables } as const;
    const { data } = await queryClient.mutate(CREATE_COMMENT, options);
    return data?.comment?.id;
  };
  await signIn('friend@example.com');
  await add(parent);
  await signIn('demo@example.com');
  // Sets the sandbox's clock back by 3,600,000 ms, one hour, so that the next comment counts as an
  // earlier one. It is reset before the last comment is added.
  await control('clock', { now: new Date(Date.now() - 3_600_000).toISOString() });
  const earlier = await add(parent);
  await control('clock', { now: null });
  // Has the same text and author, but answers the earlier comment and so belongs to another place.
  await add(earlier);
};
type Thread = { post: string; parent?: number };

test.each([
  ['a comment', true],
  ['a comment', false],
  ['an answer in a long thread', true],
  ['an answer in a long thread', false],
])(
  '%s is added exactly once when it is sent again after a lost answer (saved before: %p)',
  async (kind, done) => {
    const restoreKeys = leaveOutKeys();
    await signIn('demo@example.com');
    const thread = JSON.parse(await (await control('thread', { count: 25 })).text());
    const parent: number | undefined = kind === 'a comment' ? undefined : thread.parent;
    // Needed when the first attempt isn't stored: none of these lookalikes may then be mistaken
    // for it, or the comment would never be published.
    if (!done) await addSimilar('Only once', { ...thread, parent });
    const count = async () => {
      const variables = { activity: thread.post, parent, languages: [] };
      const { data } = await queryClient.query(GET_COMMENTS, {
        fetchPolicy: 'no-cache',
        variables,
      });
      return data?.comments?.count ?? 0;
    };
    // Taken after the lookalikes were added, so the expected increase of 1 stands for the tested
    // comment alone. The server's total is used, which doesn't depend on the size of a page.
    const before = await count();
    open({ code: thread.post, initialForm: { message: '', parent } });
    type('Only once');
    // The app sees status 500 in both cases, and `done` alone decides whether the comment was
    // stored. The second attempt must therefore find out which it was.
    const lost = { operation: 'createComment', kind: 'error', status: 500, done };
    await control('answers', lost);
    send();
    await waitFor(() => expect(screen.queryByText('Post')).toBeNull());
    await screen.findByText('Post');
    send();
    await waitFor(() => expect(getField().value).toBe(''));
    expect(await count()).toBe(before + 1);
    restoreKeys();
  },
);

const LOST = { kind: 'network', done: true };

// The first 'Thanks' is published normally, and the faults hit the second. If that one was stored
// and then continued, the result still has two comments, so the stored one became 'Thanks!'. A
// different text such as 'Hello' is added as a third.
test.each<[outcome: string, answer: object, next: string, published: string[]]>([
  ['was refused for now', { kind: 'error', status: 429 }, 'Thanks', ['Thanks', 'Thanks']],
  ['wasn’t stored', { kind: 'error', status: 500 }, 'Thanks', ['Thanks', 'Thanks']],
  ['wasn’t stored, and was continued', { kind: 'network' }, 'Thanks!', ['Thanks', 'Thanks!']],
  ['was stored', LOST, 'Thanks', ['Thanks', 'Thanks']],
  ['was stored, and was continued', LOST, 'Thanks!', ['Thanks', 'Thanks!']],
  ['was stored, before another one', LOST, 'Hello', ['Thanks', 'Thanks', 'Hello']],
])('the second of two equal comments is published once after it %s', async (...row) => {
  const [, answer, next, published] = row;
  leaveOutKeys();
  await signIn('demo@example.com');
  const code = await addPost();
  const { unmount } = open({ code });
  type('Thanks');
  send();
  await waitFor(() => expect(getField().value).toBe(''));

  type('Thanks');
  await control('answers', { operation: 'createComment', ...answer });
  // Reading the comments fails as well, so the app can't find out right away whether the lost
  // comment was stored.
  await control('answers', { operation: 'getComments', kind: 'network' });
  const tell = jest.spyOn(Toast, 'error');
  send();
  // The error message marks the end of the failed attempt. Closing the page earlier would test a
  // comment that is still on its way.
  await waitFor(() => expect(tell).toHaveBeenCalled());
  // Ends the fault if nothing was searched.
  await readComments(code).catch(() => {});
  // The new form has to continue from what was stored, because the state of the old one is gone.
  unmount();
  open({ code });
  type(next);
  send();
  await waitFor(() => expect(getField().value).toBe(''));
  expect(await readComments(code)).toEqual(published);
});

test('each answer has its own draft, which replaces the initial mention', () => {
  const message = '@[anna](anna) ';
  // Returns the text that the form opened with, and then leaves `text` behind as the draft. An
  // empty string is typed too and clears the draft, whereas undefined leaves it alone.
  const visit = (parent?: number, text?: string) => {
    const { unmount } = open({ code: 'abc', initialForm: { message, parent } });
    const { value } = getField();
    if (text !== undefined) type(text);
    unmount();
    return value;
  };
  expect(visit(1, 'first')).toBe('@anna ');
  expect(visit(2, 'second')).toBe('@anna ');
  expect(visit()).toBe('@anna ');
  // The order matters, since the entries run from left to right. The first visit still reads
  // 'first' and then clears it, so the last one starts with the mention again.
  expect([visit(1, ''), visit(2), visit(1)]).toEqual(['first', 'second', '@anna ']);
  open({ code: 'abc' });
  fireEvent.click(screen.getByText('Answer the second'));
  // Answering the comment with ID 2 on an open page brings back the draft kept for parent 2 in
  // place of a new mention.
  expect(getField().value).toBe('second');
});
