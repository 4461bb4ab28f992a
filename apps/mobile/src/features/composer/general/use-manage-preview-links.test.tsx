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

const Composer = ({ children }: { children: ReactNode }) => {
  const [post, setPost] = useState(defaultPost);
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

test('a preview that fails keeps nothing else out of the post', async () => {
  await control('answers', { operation: 'CreatePreview', kind: 'error', status: 500, times: 1 });
  const { result } = renderHook(
    () => ({
      ...useManagePreviewLinks(),
      editor: useEditorContext(),
      urls: usePostCreationContext().post.preview_urls,
    }),
    { wrapper: Composer },
  );
  const write = (link: string) => {
    const contents = { ops: [{ insert: link, attributes: { link } }, { insert: '\n' }] };
    const message = { event: 'text-change', data: { contents, source: Source.USER } };
    act(() => result.current.editor.hear(JSON.stringify(message)));
  };
  write('https://example.com/a');
  expect(result.current.urls).toHaveLength(1);
  await waitFor(() => expect(result.current.urls).toEqual([]));
  write('https://example.com/a');
  expect(result.current.urls).toEqual([]);

  write('https://example.com/b');
  await waitFor(() => expect(result.current.links).toHaveLength(1));
});
