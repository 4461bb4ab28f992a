import { createHtml } from './create-html';
import { createEditorBridge, type EditorBridge } from './editor-bridge';
import { PAGE_CODE } from './page-code';

const contents = { ops: [{ insert: 'Written\n' }] };

const open = () => {
  const editor = createEditorBridge();
  const heard: { command: string; key?: string }[] = [];
  const focus = jest.fn();
  editor.connect({ focus, post: (text) => heard.push(JSON.parse(text)) });
  const say = (message: object) => editor.onMessage(JSON.stringify(message));
  return { editor, focus, heard, say };
};

test('requests wait until the page is ready, and each gets its own answer', async () => {
  const { editor, heard, say } = open();
  const lengths = [editor.getLength(), editor.getLength()];
  expect(heard).toEqual([]);
  say({ command: 'ready' });
  const [first, second] = heard;
  say({ command: 'getLength', data: 0 });
  say({ command: 'getLength', key: second?.key, data: 2 });
  say({ command: 'getLength', key: first?.key, data: 1 });
  expect(await Promise.all(lengths)).toEqual([1, 2]);
});

test('the page gets the focus as soon as it is ready, and not before', () => {
  const { editor, focus, say } = open();
  editor.focus();
  editor.handOn('a');
  expect(focus).not.toHaveBeenCalled();
  say({ command: 'ready' });
  expect(focus).toHaveBeenCalledTimes(1);
});

test('a page that was restarted gets back its text and the commands it missed', () => {
  const { editor, heard, say } = open();
  say({ command: 'ready' });
  say({ command: 'focus' });
  say({ command: 'contents-change', data: { contents, source: 'user' } });
  editor.restart();
  editor.startMention({ type: 'profile' });
  expect(heard).toEqual([]);
  say({ command: 'ready' });
  expect(heard).toEqual([
    { command: 'setContents', delta: contents, source: 'silent' },
    { command: 'focus' },
    { command: 'startMention', value: { type: 'profile' } },
  ]);
});

test('a request fails if the page doesn’t answer', async () => {
  jest.useFakeTimers();
  const { editor, say } = open();
  say({ command: 'ready' });
  const written = editor.finish();
  jest.advanceTimersByTime(10_000);
  jest.useRealTimers();
  await expect(written).rejects.toThrow();
});

test('a listener is called as often as it was added, and one time less after `off`', () => {
  const { editor, say } = open();
  const listener = jest.fn();
  editor.on('text-change', listener);
  editor.on('text-change', listener);
  const change = { command: 'text-change', data: { delta: 1, oldDelta: 2, source: 'user' } };
  say(change);
  editor.off('text-change', listener);
  say(change);
  expect(listener.mock.calls).toEqual(Array(3).fill([1, 2, 'user']));
  expect(say({ command: 'of another page' })).toBe(false);
});

describe('the page', () => {
  const mention = { scheme: '#gold', type: 'hashtag', value: 'gold' };
  const initContent = {
    ops: [{ insert: 'Buy ' }, { insert: '#gold', attributes: { mention } }, { insert: '\n' }],
  };
  const editor = createEditorBridge();
  const events: string[] = [];

  beforeAll(() => {
    const options = JSON.stringify({ initContent });
    document.body.innerHTML = `<div id="editor"></div><p id="options">${options}</p>`;
    class ResizeObserver {
      observe() {}
    }
    // The test environment has no layout.
    Range.prototype.getBoundingClientRect = () => new DOMRect();
    const postMessage = (text: string) => {
      events.push(JSON.parse(text).command);
      editor.onMessage(text);
    };
    Object.assign(window, { ResizeObserver, ReactNativeWebView: { postMessage } });
    editor.connect({
      focus() {},
      post: (data) => window.dispatchEvent(new MessageEvent('message', { data })),
    });
    new Function(PAGE_CODE)();
  });

  const answers: [string, (editor: EditorBridge) => Promise<unknown>, unknown][] = [
    ['no selection before the text had the focus', (it) => it.getSelection(), null],
    ['the whole text', (it) => it.getContents(), initContent],
    ['a part of it', (it) => it.getText(2, 4), 'y #g'],
    ['its length with the last line break', (it) => it.getLength(), 10],
    ['the formats of a range', (it) => it.getFormat(5, 2), { mention }],
    ['null for a position outside the text', (it) => it.getLeaf(100), null],
    ['the hashtags', (it) => it.getHashtags(), ['gold']],
    [
      'the change made by a format',
      (it) => it.formatText(0, 3, { bold: true }),
      { ops: [{ retain: 3, attributes: { bold: true } }] },
    ],
    [
      'the symbol for an older mention without a ticker',
      (it) => {
        const bond = { scheme: '<security::XY0>', type: 'security', value: ':XY0' };
        it.setContents({ ops: [{ insert: '$', attributes: { mention: bond } }] });
        return it.getText();
      },
      '$XY0\n',
    ],
  ];
  test.each(answers)('answers with %s', async (_, ask, answer) => {
    expect(await ask(editor)).toEqual(answer);
  });

  test.each([
    [0, '@henrik.lund next\n'],
    [1, '@henrik.lundnext\n'],
    [2, '@henext\n'],
  ])(
    'takes a suggestion after Enter when Backspace was pressed %d times before it arrives',
    async (times, text) => {
      editor.setText('next');
      editor.insertText(0, '@hen', {}, 'user');
      editor.setSelection(4);
      editor.insertText(4, '\n', {}, 'user');
      for (let end = 4; end > 4 - times; end -= 1) editor.deleteText(end, 1, 'user');
      editor.selectMention('henrik.lund', { deleteOffset: 1 });
      expect(await editor.getText()).toBe(text);
    },
  );

  test('keeps what the user has selected when a newer text arrives', async () => {
    editor.setContents({ ops: [{ insert: 'Sold at 100 euros, fools\n' }] });
    editor.focus();
    editor.setSelection(19, 5);
    editor.setContents({ ops: [{ insert: 'Sold at 80 euros, fools\n' }] });
    const { index, length } = (await editor.getSelection()) ?? {};
    expect(await editor.getText(index, length)).toBe('fools');
    editor.blur();
    editor.setContents({ ops: [{ insert: 'Sold\n' }] });
    expect(document.activeElement).toBe(document.body);
  });

  test('turns typed hashtags into mentions, except inside an address', async () => {
    editor.insertText(0, 'www.example.com/#a, #b, ', {}, 'user');
    expect(await editor.getHashtags()).toEqual(['b']);
  });

  test.each([
    ['the whole link', 0, 4, [{ insert: 'X now\n' }]],
    [
      'a part of it',
      1,
      2,
      [{ attributes: { link: 'https://example.com' }, insert: 'HXe' }, { insert: ' now\n' }],
    ],
  ])('a letter typed over %s', async (_, start, length, ops) => {
    const link = 'https://example.com';
    editor.setContents({ ops: [{ insert: 'Here', attributes: { link } }, { insert: ' now\n' }] });
    editor.focus();
    editor.setSelection(start, length);
    const event = new InputEvent('beforeinput', {
      cancelable: true,
      data: 'X',
      inputType: 'insertText',
    });
    event.getTargetRanges = () => [getSelection()?.getRangeAt(0) as StaticRange];
    document.querySelector('[role=textbox]')?.dispatchEvent(event);
    expect(await editor.getContents()).toEqual({ ops });
  });

  const profile = { scheme: '<profile:anna>', type: 'profile', value: 'anna' };
  const anna = { insert: '@anna', attributes: { mention: profile } };

  test('text pasted into a mention ends it', async () => {
    editor.setContents({ ops: [anna, { insert: ' knows\n' }] });
    editor.focus();
    editor.setSelection(3);
    const getData = (type: string) => (type === 'text/plain' ? 'XY' : '');
    const event = new Event('paste', { bubbles: true, cancelable: true });
    Object.assign(event, { clipboardData: { getData } });
    document.querySelector('[role=textbox]')?.dispatchEvent(event);
    expect(await editor.getContents()).toEqual({ ops: [{ insert: '@anXYna knows\n' }] });
  });

  test('undoing brings a shortened mention back', async () => {
    const text = { ops: [anna, { insert: ' knows\n' }] };
    editor.setContents(text);
    editor.focus();
    editor.setSelection(5);
    editor.deleteText(4, 1, 'user');
    expect(await editor.getContents()).toEqual({ ops: [{ insert: '@ann knows\n' }] });
    const undo = new InputEvent('beforeinput', { cancelable: true, inputType: 'historyUndo' });
    document.querySelector('[role=textbox]')?.dispatchEvent(undo);
    expect(await editor.getContents()).toEqual(text);
  });

  test('two mentions of the same person stay when the space between them is deleted', async () => {
    editor.setContents({ ops: [anna, { insert: ' ' }, anna, { insert: '\n' }] });
    editor.focus();
    editor.setSelection(6);
    editor.deleteText(5, 1, 'user');
    expect(await editor.getContents()).toEqual({
      ops: [{ ...anna, insert: '@anna@anna' }, { insert: '\n' }],
    });
  });

  test('takes one suggestion when Enter was pressed again before it arrives', async () => {
    editor.setText('');
    editor.insertText(0, '@hen', {}, 'user');
    editor.setSelection(4);
    editor.insertText(4, '\n', {}, 'user');
    editor.deleteText(4, 1, 'user');
    editor.insertText(4, '\n', {}, 'user');
    for (let arrived = 0; arrived < 2; arrived += 1)
      editor.selectMention('henrik.lund', { deleteOffset: 1 });
    expect(await editor.getText()).toBe('@henrik.lund \n');
  });

  test('sends the text once for each change, and other events only to listeners, in a fixed order', async () => {
    const rest = ['format-change', 'editor-change', 'dimensions-change'];
    const change = async (source: 'api' | 'silent') => {
      events.length = 0;
      await editor.formatLine(0, 1, { list: source === 'api' && 'bullet' }, source);
      return events.filter((name) => !/^(caret|contents)-change$/.test(name));
    };
    expect(await change('api')).toEqual(['format-change', 'dimensions-change', 'formatLine']);
    expect(events.filter((name) => name === 'contents-change')).toHaveLength(1);
    for (const event of ['editor-change', 'text-change', 'html-change'] as const)
      editor.on(event, () => {});
    await editor.formatLine(0, 1, { list: false });
    expect(await change('api')).toEqual([...rest, 'text-change', 'html-change', 'formatLine']);
    expect(await change('silent')).toEqual([...rest, 'formatLine']);
  });
});

test('a text can’t close the script element that contains it', () => {
  const html = createHtml({ placeholder: '</script>', initContent: contents });
  expect(html.split(/<\/script/i)).toHaveLength(3);
});
