import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Providers } from '../../testing/application';
import type { EditorBridge } from './editor-bridge';
import { RichTextEditor } from './RichTextEditor';

test('the ref sends commands; messages reach the first listeners and the web view', async () => {
  const ref = createRef<EditorBridge>();
  const [first, second, onMessage] = [jest.fn(), jest.fn(), jest.fn()];
  const draw = (onTextChange: () => void) => (
    <RichTextEditor
      editorOptions={{ placeholder: 'Text' }}
      onTextChange={onTextChange}
      ref={ref}
      webview={{ onMessage }}
    />
  );
  const { rerender } = render(draw(first), { wrapper: Providers });
  const page = (await screen.findByTitle<HTMLIFrameElement>('Text')).contentWindow as Window;
  const post = jest.spyOn(page, 'postMessage');
  const say = (message: object) => {
    const event = new MessageEvent('message', { data: JSON.stringify(message), origin: 'null' });
    Object.defineProperty(event, 'source', { value: page });
    act(() => void window.dispatchEvent(event));
  };
  rerender(draw(second));
  say({ command: 'ready' });
  const length = ref.current?.getLength();
  const { key } = JSON.parse(post.mock.lastCall?.[0]);
  say({ command: 'getLength', key, data: 5 });
  expect(await length).toBe(5);

  say({ command: 'text-change', data: { delta: 1, oldDelta: 2, source: 'user' } });
  expect(first.mock.calls).toEqual([[1, 2, 'user']]);
  expect(second).not.toHaveBeenCalled();
  expect(onMessage).not.toHaveBeenCalled();
  say({ command: 'other' });
  expect(onMessage.mock.calls).toEqual([['{"command":"other"}']]);
});
