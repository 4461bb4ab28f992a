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
  const [post, setPost] = useState(initial);
  const value = {
    post,
    handleChange: (change: object) => setPost((last) => ({ ...last, ...change })),
  };
  return (
    <Providers>
      <PostCreationContextProvider value={value}>{children}</PostCreationContextProvider>
    </Providers>
  );
};

const useLinks = () => ({
  ...useManagePreviewLinks(),
  editor: useEditorContext(),
  urls: usePostCreationContext().post.preview_urls,
});

test('requests each preview once, and keeps neither links without preview nor removed ones', async () => {
  const fetch = jest.spyOn(globalThis, 'fetch');
  await control('answers', { operation: 'CreatePreview', kind: 'error', status: 500, times: 1 });
  const { result } = renderHook(useLinks, { wrapper: Composer });
  const write = (link: string) => {
    const contents = { ops: [{ insert: link, attributes: { link } }, { insert: '\n' }] };
    const message = { command: 'contents-change', data: { contents, source: Source.USER } };
    act(() => {
      // The second letter is typed before React renders again.
      for (const text of Array(2).fill(JSON.stringify(message)))
        result.current.editor.onMessage(text);
    });
  };
  write('https://example.com/a');
  expect(result.current.urls).toHaveLength(1);
  await waitFor(() => expect(result.current.urls).toEqual([]));
  write('https://example.com/a');
  expect(result.current.urls).toEqual([]);

  write('https://example.com/b');
  await waitFor(() => expect(result.current.links).toHaveLength(1));
  const asked = fetch.mock.calls.map(
    ([, options]) => /example.com.\w/.exec(`${options?.body}`)?.[0],
  );
  expect(asked).toEqual(['example.com/a', 'example.com/b']);
  fetch.mockRestore();

  // A removed preview stays away until its link was replaced.
  act(() => result.current.remove());
  write('https://example.com/b');
  expect(result.current.links).toEqual([]);
  write('https://example.com/a');
  write('https://example.com/b');
  expect(result.current.links).toHaveLength(1);
});

test('a draft left before its preview was loaded requests it again, or removes the link', async () => {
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
