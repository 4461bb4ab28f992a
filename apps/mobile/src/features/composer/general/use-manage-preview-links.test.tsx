/*
 * Tests how previews follow the first link in the text, through the real hook and editor context.
 * Composer keeps the post in state, write feeds the editor the messages of a typing user, and
 * useLinks exposes what the hook and the post hold afterwards. The server's answers are set with
 * control, so that a single request can fail. Each test sets up its starting post in initial
 * before it renders, except the first, which uses the default one.
 */
import { Source } from '@korvane/delta';
import { act, renderHook, waitFor } from '@testing-library/react';
import { type ReactNode, useState } from 'react';
import { useEditorContext } from '../../../components/editor/editor-context';
import { connectSandbox, control, Providers, signIn } from '../../../testing/application';
import { PostCreationContextProvider, usePostCreationContext } from '../post-creation-context';
import { defaultPost } from '../post-form';
import { useManagePreviewLinks } from './use-manage-preview-links';

connectSandbox();
beforeEach(() => signIn('demo@example.com'));

let initial = defaultPost;
const Composer = ({ children }: { children: ReactNode }) => {
  // Read only when the composer mounts, so a later change of initial affects just the composers
  // rendered after it.
  const [post, setPost] = useState(initial);
  const value = {
    post,
    // Merges into the latest state instead of the rendered post, so that several changes before a
    // render don't overwrite one another.
    handleChange: (change: object) => setPost((last) => ({ ...last, ...change })),
  };
  return (
    <Providers>
      <PostCreationContextProvider value={value}>{children}</PostCreationContextProvider>
    </Providers>
  );
};

const getText = (link: string) => ({
  ops: [{ insert: link, attributes: { link } }, { insert: '\n' }],
});

type Links = { current: ReturnType<typeof useLinks> };

/**
 * The source has to be USER, as the hook ignores other changes. Both messages run in one act, so
 * the second meets the post of the same render; only the hook's ref can stop a second request.
 */
const write = ({ current }: Links, link: string) => {
  const data = { contents: getText(link), source: Source.USER };
  const message = JSON.stringify({ command: 'contents-change', data });
  act(() => {
    // The second letter is typed before React renders again.
    for (const text of [message, message]) current.editor.onMessage(text);
  });
};

const useLinks = () => ({
  ...useManagePreviewLinks(),
  editor: useEditorContext(),
  urls: usePostCreationContext().post.preview_urls,
});

test('requests each preview once, and keeps neither links without preview nor removed ones', async () => {
  const fetch = jest.spyOn(globalThis, 'fetch');
  // Only one request fails: the one for link a. The later one for link b gets a normal answer.
  await control('answers', { operation: 'CreatePreview', kind: 'error', status: 500, times: 1 });
  const { result } = renderHook(useLinks, { wrapper: Composer });
  write(result, 'https://example.com/a');
  expect(result.current.urls).toHaveLength(1);
  await waitFor(() => expect(result.current.urls).toEqual([]));
  // The link was requested before and has no preview, so it is neither requested nor put into the
  // post again.
  write(result, 'https://example.com/a');
  expect(result.current.urls).toEqual([]);

  write(result, 'https://example.com/b');
  await waitFor(() => expect(result.current.links).toHaveLength(1));
  // Cuts the link out of each request body. A request without one would give undefined and fail
  // the comparison as well.
  const asked = fetch.mock.calls.map(
    ([, options]) => /example.com.\w/.exec(`${options?.body}`)?.[0],
  );
  expect(asked).toEqual(['example.com/a', 'example.com/b']);
  fetch.mockRestore();

  // A removed preview stays away until its link was replaced.
  act(() => result.current.remove());
  write(result, 'https://example.com/b');
  expect(result.current.links).toEqual([]);
  // Another first link lifts the refusal of b. Its preview is still in preview_links, so it shows
  // again at once, without a request.
  write(result, 'https://example.com/a');
  write(result, 'https://example.com/b');
  expect(result.current.links).toHaveLength(1);
});

test('a draft left before its preview was loaded requests it again, or removes the link', async () => {
  // The draft has the link in preview_urls but no loaded preview, so the hook requests it when it
  // mounts.
  const open = (link: string) => {
    initial = { ...defaultPost, preview_urls: [link] };
    return renderHook(useLinks, { wrapper: Composer }).result;
  };
  const seen = open('https://example.com/c');
  await waitFor(() => expect(seen.current.links).toHaveLength(1));
  await control('answers', { operation: 'CreatePreview', kind: 'error', status: 500, times: 1 });
  const lost = open('https://example.com/d');
  await waitFor(() => expect(lost.current.urls).toEqual([]));
});

test('in a continued draft, a removed preview stays away, and one that couldn’t be loaded is requested again', async () => {
  const link = 'https://example.com/e';
  const description_delta = getText(link);
  // The text has a link but the draft no preview, which counts as not loaded rather than removed,
  // so typing requests it.
  initial = { ...defaultPost, description_delta };
  const { result: lost } = renderHook(useLinks, { wrapper: Composer });
  write(lost, link);
  await waitFor(() => expect(lost.current.links).toHaveLength(1));

  // Now the preview is loaded but its link is missing from preview_urls, which the hook takes for
  // a removal when it mounts.
  initial = { ...defaultPost, description_delta, preview_links: lost.current.links };
  const { result: removed } = renderHook(useLinks, { wrapper: Composer });
  write(removed, link);
  expect(removed.current.links).toEqual([]);
});
