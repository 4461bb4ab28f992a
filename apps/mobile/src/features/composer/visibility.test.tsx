/*
 * Checks that posts keep the visibility their author has chosen, and that failed or repeated edits
 * neither lose changes nor show others too much. The tests operate the real composer; only the
 * page of the editor is imitated, by `write`. `control` sets how the server answers the next
 * requests of an operation, and `connect` can break the connection after a certain one. Results
 * are mostly read back from the server with `readPost`, since the screen alone wouldn't prove what
 * was stored.
 */
import { GET_ACTIVITY, GET_PROFILE_ACTIVITIES } from '@korvane/activities';
import type { Delta } from '@korvane/delta';
import { gql } from '@korvane/query';
import { Logger, Toast } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { delay } from 'es-toolkit';
import {
  identifyPost,
  openComposer,
  openComposerToEdit,
  openComposerToShare,
} from '../../components/composer/open-composer';
import { initConfirmation } from '../../components/sheets/init-confirmation';
import { ROUTE } from '../../navigation/route';
import { keepEdit } from '../../store/drafts-slice';
import { TEST_IDS } from '../../test-ids';
import {
  connectSandbox,
  control,
  leaveOutKeys,
  Providers,
  queryClient,
  Screens,
  signIn,
  store,
} from '../../testing/application';
import { mergeAttachments } from './attachments';
import { getEditDraftForm } from './initial-post';
import { PostCreationStack } from './PostCreationStack';
import type { Attachment } from './post-form';
import { manageMedia } from './publishing/manage-media';
import { useSentPosts } from './use-sent-posts';

initConfirmation();
connectSandbox();
beforeEach(async () => {
  // Many tests provoke failures on purpose, so the logged errors are kept out of the output.
  jest.spyOn(Logger, 'error').mockImplementation();
  await signIn('demo@example.com');
});

const { IMAGE_GALLERY, MORE_OPTIONS, POST_BUTTON, PRIVACY_BUTTON } = TEST_IDS.POST_CREATION;
/** Lets one request pass, so that the next rule is for the one after it. */
const FIRST = { kind: 'delay', ms: 0 };
const FRESH = { fetchPolicy: 'network-only' } as const;

/**
 * Stands in for the main screen. It has to be mounted, because posts are published by this hook
 * after the composer has handed them over.
 */
const Feed = () => {
  useSentPosts();
  return null;
};
const start = () =>
  render(
    <Screens
      screens={[
        { name: ROUTE.MAIN.stack, component: Feed },
        { name: ROUTE.POST_CREATION.stack, component: PostCreationStack },
      ]}
    />,
    { wrapper: Providers },
  );

/**
 * Does what the page of the editor does when this text is typed, because jsdom can't run it. Without
 * a text, the page shows the one that the application has put in.
 */
const write = async (text?: string) => {
  // The text ends with a line break, as in the editor's own contents: "Rates" becomes an insert of
  // "Rates\n".
  let contents: Delta = { ops: [{ insert: `${text}\n` }] };
  const frame = await screen.findByTitle<HTMLIFrameElement>('Share your thoughts');
  const page = frame.contentWindow as Window;
  const say = (message: object) => {
    // The message has the frame's window as its source and the origin `null`, as messages from a
    // sandboxed frame do.
    const event = new MessageEvent('message', { data: JSON.stringify(message), origin: 'null' });
    Object.defineProperty(event, 'source', { value: page });
    act(() => void window.dispatchEvent(event));
  };
  page.focus = () => {};
  // Has to be in place before `ready` is reported below, so that no command sent in reply is
  // missed.
  jest.spyOn(page, 'postMessage').mockImplementation((message) => {
    const { command, delta, key } = JSON.parse(message);
    // Only without a text are the application's contents taken over. Otherwise the typed ones win.
    if (command === 'setContents' && !text) contents = delta;
    // Sends the key of the request back with the contents, so that the answer can be matched to
    // its question.
    if (command === 'finish') say({ command, key, data: { contents, hashtags: [] } });
  });
  say({ command: 'ready' });
  if (text) say({ command: 'contents-change', data: { contents } });
};
/** Opens the composer, and closes the sheet that offers pictures and the like. */
const open = async (ask: () => void) => {
  act(ask);
  await findSheet(/^Add something/);
  fireEvent.keyDown(window, { key: 'Escape' });
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
};
/**
 * A sheet can be in the document while it is still inert, so finding it isn't enough before
 * something in it is pressed.
 */
const findSheet = async (name: RegExp) => {
  const sheet = await screen.findByRole<HTMLElement>('dialog', { name });
  await waitFor(() => expect(sheet.inert).toBe(false));
};
const readChoice = async () => (await screen.findByTestId(PRIVACY_BUTTON)).textContent;
const choose = async (name: string) => {
  fireEvent.click(await screen.findByTestId(PRIVACY_BUTTON));
  await findSheet(/privacy/i);
  fireEvent.click(screen.getByRole('menuitem', { name }));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
};
/**
 * Counts as done when the button is gone, that is, when the composer has closed. The post may
 * still be on its way then, which is why `expectPost` keeps trying.
 */
const publish = async () => {
  fireEvent.click(await screen.findByTestId(POST_BUTTON));
  await waitFor(() => expect(screen.queryByTestId(POST_BUTTON)).toBeNull());
};

/**
 * Needs two queries: the list yields the code of the newest post, and the code yields the post
 * with all its fields. Without a post the code is empty, and the function throws.
 */
const readPost = async (profile: string) => {
  const variables = { profile, languages: [], limit: 1, offset: 0 };
  const { data } = await queryClient.query(GET_PROFILE_ACTIVITIES, { ...FRESH, variables });
  const { code = '' } = data?.feed?.results?.[0] ?? {};
  const answer = await queryClient.query(GET_ACTIVITY, {
    ...FRESH,
    variables: { code, languages: [] },
  });
  if (!answer.data?.activity) throw new Error(`${profile} has no post.`);
  return answer.data.activity;
};
/** Checks the member's newest post as the server has it. */
const expectPost = (description: string, access: string) =>
  waitFor(async () => {
    const expected = { access_type: access.toUpperCase(), description };
    expect(await readPost('clara.brandt')).toMatchObject(expected);
  });
const correct = async (text: string, choice?: string) => {
  const post = await readPost('clara.brandt');
  await open(() => openComposerToEdit(post));
  if (choice) await choose(choice);
  await write(text);
  await publish();
};

/**
 * Reads the other member's post first and returns a function, because `open` needs something that
 * opens the composer at once.
 */
const share = async () => {
  const other = await readPost('amelie.roux');
  return () => openComposerToShare(other);
};

// `prepare` gives the function that opens the composer. The post is published with `chosen`, and
// only the last edit switches it to `changed`.
test.each([
  ['a new post', async () => openComposer, 'Private', 'Public'],
  ['a shared post', share, 'Public', 'Private'],
])('%s stays as its author has chosen', async (_, prepare, chosen, changed) => {
  const error = jest.spyOn(Toast, 'error').mockClear();
  const { unmount } = start();
  await open(await prepare());
  await write('Rates rise');
  if ((await readChoice()) !== chosen) await choose(chosen);
  // A refused post returns as a draft. The test must see the error message before it unmounts, or
  // the draft might not exist yet.
  await control('answers', { operation: 'createActivity', kind: 'error', status: 400 });
  await publish();
  await waitFor(() => expect(error).toHaveBeenCalled());
  unmount();

  // The refused post is a draft now.
  start();
  await open(openComposer);
  expect(await readChoice()).toBe(chosen);
  await write('Rates will rise');
  await publish();
  await expectPost('Rates will rise', chosen);

  // An edit without a choice must leave the visibility alone; the next one, with a choice, must
  // change it.
  await correct('Rates may rise');
  await expectPost('Rates may rise', chosen);
  await correct('Rates may fall', changed);
  await expectPost('Rates may fall', changed);
});

const CHANGE = gql(
  'mutation ($code: String!, $payload: ActivityUpdateInput!) { updateActivity(code: $code, payload: $payload) { code } }',
);
/** Changes the post on the server, while the application still has the old one. */
const changeElsewhere = (code: string, payload: { access_type?: string; text?: string }) => {
  const { text, ...fields } = payload;
  // A text that isn't given stays out of the payload altogether, so that the server changes only
  // the visibility.
  const description_delta = text && { ops: [{ insert: `${text}\n` }] };
  return queryClient.mutate(CHANGE, {
    fetchPolicy: 'no-cache',
    variables: { code, payload: { ...fields, ...(text && { description_delta }) } },
  });
};

test('an edit that begins with an old copy of the post keeps what another device has changed', async () => {
  start();
  const old = await readPost('clara.brandt');
  expect(old.access_type).toBe('PUBLIC');
  // The old copy still says PUBLIC. If the edit sent all its fields instead of the changed ones,
  // it would make the post public again.
  await changeElsewhere(old.code, { access_type: 'PRIVATE' });
  await open(() => openComposerToEdit(old));
  await write('With less typos');
  await publish();
  await expectPost('With less typos', 'Private');

  await changeElsewhere(old.code, { text: 'Newer' });
  await open(() => openComposerToEdit(old));
  await write();
  // The composer was opened with the old copy, so this waits until it shows the server's
  // visibility. Only then is "Public" a change.
  await waitFor(async () => expect(await readChoice()).toBe('Private'));
  await choose('Public');
  await publish();
  await expectPost('Newer', 'Public');
});

test('a text that was changed on both devices is only replaced if its author wants that', async () => {
  start();
  const old = await readPost('clara.brandt');
  await open(() => openComposerToEdit(old));
  await write('Written first');
  // The server stores this text, but its answer is lost, and the next look-up fails.
  await control('answers', { operation: 'updateActivity', kind: 'network', done: true, times: 1 });
  // The first look-up passes and the second one fails, so the author gets an error although
  // "Written first" is stored.
  await control('answers', { operation: 'getActivity', ...FIRST });
  await control('answers', { operation: 'getActivity', kind: 'error' });
  const error = jest.spyOn(Toast, 'error').mockClear();
  fireEvent.click(await screen.findByTestId(POST_BUTTON));
  await waitFor(() => expect(error).toHaveBeenCalled());
  await write('Written second');
  // The server now has a text that differs from the old copy, but it is the author's own, so no
  // question is expected here.
  await publish();
  await expectPost('Written second', 'Public');

  await open(() => openComposerToEdit(old));
  await write('Written here');
  await changeElsewhere(old.code, { access_type: 'PRIVATE', text: 'Written there' });
  fireEvent.click(await screen.findByTestId(POST_BUTTON));
  await findSheet(/Replace/);
  // Nothing is replaced while the question is open. After the confirmation the text comes from
  // here, but the visibility stays as the other device has set it.
  await expectPost('Written there', 'Private');
  fireEvent.click(screen.getByTestId(TEST_IDS.COMMON_BUTTONS.BOTTOM_SHEET_ACTION_BUTTON));
  await expectPost('Written here', 'Private');
});

test('an edit that is saved twice keeps what another device has changed before', async () => {
  start();
  const old = await readPost('clara.brandt');
  expect(old.access_type).toBe('PUBLIC');
  await open(() => openComposerToEdit(old));
  await write('Rates');
  await changeElsewhere(old.code, { access_type: 'PRIVATE' });
  // Holds the first save for a second, which leaves time to look at the locked buttons and to type
  // on.
  await control('answers', { operation: 'updateActivity', kind: 'delay', ms: 1000, times: 1 });
  // Opens the sheet before the save begins, so that its buttons are on the screen too when they
  // are checked.
  fireEvent.click(screen.getByTestId(MORE_OPTIONS));
  await findSheet(/^Add something/);
  fireEvent.click(await screen.findByTestId(POST_BUTTON));
  // The author goes on while the first text is being saved. Only the text can be changed.
  await act(() => delay(100));
  // The two IDs match three elements, and all of them must be disabled, whether natively or by
  // ARIA.
  const locked = [PRIVACY_BUTTON, IMAGE_GALLERY].flatMap((id) => screen.getAllByTestId(id));
  expect(locked.map((control) => control.matches(':disabled, [aria-disabled=true]'))).toEqual([
    true,
    true,
    true,
  ]);
  await write('Rates rise');
  await expectPost('Rates', 'Private');
  // The composer has to take over the visibility from the first save. With its old PUBLIC, the
  // second save could undo the change.
  await waitFor(async () => expect(await readChoice()).toBe('Private'));
  await publish();
  await expectPost('Rates rise', 'Private');
});

/**
 * The device's connection, to an API without idempotency keys. Addresses with ".gif" are pictures.
 * `isLast` tells after which request the connection breaks.
 */
const connect = () => {
  const line = { isOnline: true, isLast: (_request: string) => false };
  const restoreKeys = leaveOutKeys();
  const ask = globalThis.fetch;
  // The copy's address ends in ".gif" as well, so the replaced `fetch` below answers it with the
  // picture.
  URL.createObjectURL = () => 'copy.gif';
  const picture = {
    ok: true,
    status: 200,
    arrayBuffer: async () => 'GIF89a',
    blob: async () => '',
  };
  globalThis.fetch = async (address, options) => {
    if (String(address).endsWith('.gif')) return picture as never;
    const answer = line.isOnline ? await ask(address, options) : undefined;
    // Decides after the request has reached the server. If `isLast` says true, the server has done
    // its work, but the answer is dropped and `fetch` fails. Once offline, `&&=` no longer calls
    // `isLast`, so a counter in it stands still.
    line.isOnline &&= !line.isLast(String(options?.body));
    if (answer && line.isOnline) return answer;
    // A real `fetch` also rejects with a TypeError when the network fails.
    throw new TypeError('Failed to fetch');
  };
  const online = jest.spyOn(navigator, 'onLine', 'get').mockImplementation(() => line.isOnline);
  // To be called at the end of a test, since the replaced `fetch` would otherwise stay for the
  // following ones.
  const restore = () => {
    globalThis.fetch = ask;
    restoreKeys();
    online.mockRestore();
  };
  return { line, restore };
};
const addPictures = (prev: Attachment[], ...names: string[]) =>
  mergeAttachments({ prev, next: names.map((name) => `https://example.com/${name}.gif`) });
/** Opens the composer with these pictures in place of the post's own ones. */
const openWith = async (attachments: Attachment[]) => {
  const activity = await readPost('clara.brandt');
  const key = `post ${identifyPost({ params: { activity } })}`;
  const changes = { ...getEditDraftForm(activity), attachments };
  // Stores an unfinished edit under the key of this post. The composer finds it when it opens, so
  // the test needn't go through the picture gallery.
  store.dispatch(keepEdit({ accountId: store.getState().auth.user?.id ?? 0, changes, key }));
  await open(() => openComposerToEdit(activity));
};
/** Presses the button, and waits for the message that not everything was saved. */
const publishInVain = async () => {
  const error = jest.spyOn(Toast, 'error').mockClear();
  fireEvent.click(await screen.findByTestId(POST_BUTTON));
  await waitFor(() => expect(error).toHaveBeenCalled());
};

test('pictures don’t change before the text is accepted, and nobody else sees removed ones', async () => {
  const { restore } = connect();
  start();
  const { code } = await readPost('clara.brandt');
  await manageMedia(queryClient, { code, attachments: addPictures([], 'old') });
  const before = await readPost('clara.brandt');
  await openWith(addPictures([], 'new'));
  await choose('Private');
  await write('Too long');
  await control('answers', { operation: 'updateActivity', kind: 'error', status: 400 });
  await publishInVain();
  // The refused text must hold back everything else: the post still has its old picture and
  // visibility.
  expect(await readPost('clara.brandt')).toEqual(before);
  await publish();
  const { access_type, media } = await readPost('clara.brandt');
  expect(access_type).toBe('PRIVATE');
  // One picture is left, and its ID differs from the old one, so it was replaced and not just
  // kept.
  expect(media).toEqual([expect.not.objectContaining({ id: before.media?.[0]?.id })]);

  await openWith([]);
  await choose('Public');
  await write('For all');
  // First the removal of the picture fails, then the request after it. In both cases the new text
  // is stored, but the post stays private, because it may become public only when the removed
  // picture is gone.
  await control('answers', { operation: 'deleteMediaActivity', kind: 'error', status: 400 });
  await publishInVain();
  await control('answers', { operation: 'updateActivity', kind: 'error', status: 503 });
  await publishInVain();
  await expectPost('For all', 'Private');
  await publish();
  expect(await readPost('clara.brandt')).toMatchObject({ access_type: 'PUBLIC', media: [] });
  restore();
});

test('an edit goes on if the API fails after it has removed a picture', async () => {
  const { restore } = connect();
  start();
  await correct('Mine', 'Private');
  const { code } = await readPost('clara.brandt');
  await manageMedia(queryClient, { code, attachments: addPictures([], 'old') });
  await openWith([]);
  await choose('Public');
  await write('For all');
  // With `done`, the server removes the picture and reports an error all the same. The edit must
  // notice that the work is done, and finish at the first press.
  await control('answers', { operation: 'deleteMediaActivity', kind: 'error', done: true });
  await publish();
  await expectPost('For all', 'Public');
  expect(await readPost('clara.brandt')).toMatchObject({ media: [] });
  restore();
});

// Each row names the last request that gets through, whether the new picture replaces the old one,
// and the text and pictures that the server has after the break. If the connection breaks after
// the upload, for example, the text is still "Mine" and the old picture is in place.
test.each([
  ['a picture in place of another is uploaded', 'createFileUpload', true, 'Mine', ['old']],
  ['its text is saved', 'updateActivity', false, 'For all', ['old']],
  ['a picture is added', 'createMediaActivity', false, 'For all', ['old', 'new']],
])('an edit that breaks off while %s publishes nothing', async (...row) => {
  const [, request, isReplaced, text, pictures] = row;
  const { line, restore } = connect();
  start();
  await correct('Mine', 'Private');
  const { code } = await readPost('clara.brandt');
  await manageMedia(queryClient, { code, attachments: addPictures([], 'old') });
  const old = (await readPost('clara.brandt')).media ?? [];
  const attachments = addPictures(isReplaced ? [] : old, 'new');
  await openWith(attachments);
  await choose('Public');
  await write('For all');
  // Matches the field in the body of the request, so the break comes right after the server has
  // handled it.
  line.isLast = (body) => body.includes(`${request}(`);
  await publishInVain();
  line.isLast = () => false;
  line.isOnline = true;
  await expectPost(text, 'Private');
  const { media } = await readPost('clara.brandt');
  // The IDs of new pictures aren't known beforehand, so they are only told apart from the old one.
  expect(media?.map(({ id }) => (id === old[0]?.id ? 'old' : 'new'))).toEqual(pictures);

  await publish();
  await expectPost('For all', 'Public');
  // The repeated attempt must not add a picture twice: one is expected after a replacement, two
  // after an addition.
  expect((await readPost('clara.brandt')).media).toHaveLength(attachments.length);
  restore();
});

// `position` is the picture that is taken out after the break, and `isStored` tells whether the
// second picture has reached the server.
test.each([
  ['that has arrived', 0, true],
  ['that has arrived without an answer', 1, true],
  ['that never arrived', 1, false],
])(
  'after a broken connection, a picture %s can be taken out, and none is added twice',
  async (...row) => {
    const [, position, isStored] = row;
    const { line, restore } = connect();
    start();
    await openWith(addPictures([], 'one', 'two', 'three'));
    await write('With pictures');
    await control('answers', { operation: 'createMediaActivity', kind: 'delay', ms: 0 });
    if (!isStored) await control('answers', { operation: 'createMediaActivity', kind: 'network' });
    let sent = 0;
    // Only requests that add a picture are counted, because `++sent` isn't reached for others.
    // When both are stored, the first has been answered, the second has lost its answer, and the
    // third hasn't been sent.
    line.isLast = (request) => request.includes('mutation createMediaActivity') && ++sent === 2;
    await publishInVain();
    line.isOnline = true;
    const buttons = screen.getAllByRole('button', { name: 'Remove' });
    expect(buttons).toHaveLength(3);
    fireEvent.click(buttons[position] as HTMLElement);
    await publish();
    // Three pictures minus the removed one. A stored picture that was forgotten or sent again
    // would make it three.
    expect((await readPost('clara.brandt')).media).toHaveLength(2);
    restore();
  },
);

const VISIBLE =
  'Something went wrong. Others may already see some of your changes. Please try again!';

// The columns are the typed text, the answers to successive updates and look-ups, and the expected
// message. Rows with a text begin with FIRST, because the text is saved by a request of its own
// before the visibility. A row without a message expects the composer to succeed at the first
// press in spite of the failure.
test.each<
  [state: string, text: string | undefined, updates: object[], lookUps: object[], error?: object]
>([
  ['is stored without an answer', undefined, [{ kind: 'network', done: true }], []],
  ['is stored before the API fails', 'For all', [FIRST, { kind: 'error', done: true }], []],
  ['isn’t stored', undefined, [{ kind: 'error' }], [], { text: undefined }],
  ['may still be on its way', undefined, [{ kind: 'network' }], [], { text: VISIBLE }],
  ['isn’t stored, but the text is', 'For all', [FIRST, { kind: 'error' }], [], { text: VISIBLE }],
  [
    'can’t be looked up',
    undefined,
    [{ kind: 'network', done: true }],
    [FIRST, { kind: 'error' }],
    { text: VISIBLE },
  ],
])('the author learns what others may see if the new visibility of a post %s', async (...row) => {
  const [, text, updates, lookUps, message] = row;
  start();
  await correct('Mine', 'Private');
  const post = await readPost('clara.brandt');
  await open(() => openComposerToEdit(post));
  await choose('Public');
  await write(text);
  for (const answer of updates)
    await control('answers', { operation: 'updateActivity', ...answer });
  for (const answer of lookUps) await control('answers', { operation: 'getActivity', ...answer });
  const error = jest.spyOn(Toast, 'error').mockClear();
  if (message) {
    fireEvent.click(await screen.findByTestId(POST_BUTTON));
    await waitFor(() => expect(error).toHaveBeenCalledWith(message));
  }
  await publish();
  // The second attempt must succeed silently, so there is one message at most.
  expect(error).toHaveBeenCalledTimes(message ? 1 : 0);
  await expectPost(text ?? 'Mine', 'Public');
});

test('a visibility that was changed back after a broken connection is stored', async () => {
  const { line, restore } = connect();
  start();
  await correct('Mine', 'Private');
  const post = await readPost('clara.brandt');
  await open(() => openComposerToEdit(post));
  await choose('Public');
  await write();
  // The server makes the post public, but the author only sees a failure.
  line.isLast = (request) => request.includes('mutation updateActivity');
  await publishInVain();
  line.isLast = () => false;
  line.isOnline = true;
  await expectPost('Mine', 'Public');
  // "Private" equals what the composer knew when it opened. Compared with that old copy alone,
  // nothing would seem changed, and the post would stay public.
  await choose('Private');
  await publish();
  await expectPost('Mine', 'Private');
  restore();
});
