import { createHtml } from './create-html';
import { createEditorBridge } from './editor-bridge';

const contents = { ops: [{ insert: 'Written\n' }] };

const open = () => {
  const editor = createEditorBridge();
  const heard: { command: string; args: unknown[]; key?: number }[] = [];
  const focus = jest.fn();
  editor.connect({ focus, post: (text) => heard.push(JSON.parse(text)) });
  const say = (message: object) => editor.hear(JSON.stringify(message));
  return { editor, focus, heard, say };
};

test('what is asked before the page listens isn’t lost', async () => {
  const { editor, heard, say } = open();
  const written = editor.ask('finish');
  expect(heard).toEqual([]);
  say({ event: 'ready' });
  say({ key: heard[0]?.key, answer: { contents, hashtags: [] } });
  expect(await written).toEqual({ contents, hashtags: [] });
});

test('the page has the keyboard as soon as it listens, and not before', () => {
  const { editor, focus, say } = open();
  editor.focus();
  editor.handOn('a');
  expect(focus).not.toHaveBeenCalled();
  say({ event: 'ready' });
  expect(focus).toHaveBeenCalledTimes(1);
});

test('a page that had to begin anew gets back what was written, and what it missed', () => {
  const { editor, heard, say } = open();
  say({ event: 'ready' });
  say({ event: 'focus' });
  say({ event: 'text-change', data: { contents, source: 'user' } });
  editor.restart();
  editor.send('startMention', 'profile');
  expect(heard).toEqual([]);
  say({ event: 'ready' });
  expect(heard).toEqual([
    { command: 'setContents', args: [contents] },
    { command: 'focus', args: [] },
    { command: 'startMention', args: ['profile'] },
  ]);
});

test('a page that says nothing ends the wait', async () => {
  jest.useFakeTimers();
  const { editor, say } = open();
  say({ event: 'ready' });
  const written = editor.ask('finish');
  jest.advanceTimersByTime(10_000);
  jest.useRealTimers();
  await expect(written).rejects.toThrow();
});

test('a text can’t end the script that it stands in', () => {
  const options = { placeholder: '</script>', contents, formats: [], hasMentions: true };
  const look = { colors: { text: '', link: '', placeholder: '' }, fonts: '', unit: 1 };
  expect(createHtml(options, look).split(/<\/script/i)).toHaveLength(2);
});
