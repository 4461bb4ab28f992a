/*
 * The messages between the application and the page of the editor. Each is the JSON text of one
 * object:
 *
 *     a command   { command, …its arguments by name }, with a `key` if it is a request
 *     a response  { command, key, data }
 *     an event    { command, data }
 */

export const EditorCommand = {
  FORMAT: 'format',
  FOCUS: 'focus',
  BLUR: 'blur',
  ENABLE: 'enable',
  HAS_FOCUS: 'hasFocus',
  DELETE_TEXT: 'deleteText',
  GET_DIMENSIONS: 'getDimensions',
  GET_CONTENTS: 'getContents',
  GET_TEXT: 'getText',
  GET_BOUNDS: 'getBounds',
  GET_SELECTION: 'getSelection',
  GET_FORMAT: 'getFormat',
  GET_LEAF: 'getLeaf',
  SET_SELECTION: 'setSelection',
  GET_HTML: 'getHtml',
  GET_LENGTH: 'getLength',
  INSERT_EMBED: 'insertEmbed',
  INSERT_TEXT: 'insertText',
  SET_CONTENTS: 'setContents',
  SET_TEXT: 'setText',
  UPDATE_CONTENTS: 'updateContents',
  DANGEROUSLY_PASTED_HTML: 'dangerouslyPasteHTML',
  REMOVE_FORMAT: 'removeFormat',
  FORMAT_TEXT: 'formatText',
  FORMAT_LINE: 'formatLine',
  SELECT_MENTION: 'selectMention',
  INSERT_MENTION: 'insertMention',
  START_MENTION: 'startMention',
  GET_HASHTAGS: 'getHashtags',
  UPDATE: 'update',
  FINISH: 'finish',
  PRESS_EARLIER: 'pressEarlier',
  SET_COLORS: 'setColors',
  SHOW_SUGGESTIONS: 'showSuggestions',
  LISTEN: 'listen',
} as const;
export type EditorCommand = (typeof EditorCommand)[keyof typeof EditorCommand];

export const EditorEvent = {
  FORMAT_CHANGE: 'format-change',
  HTML_CHANGE: 'html-change',
  EDITOR_CHANGE: 'editor-change',
  MENTION_CHANGE: 'mention-change',
  PRESS_ENTER: 'press-enter',
  TEXT_CHANGE: 'text-change',
  SELECTION_CHANGE: 'selectionChange',
  DIMENSIONS_CHANGE: 'dimensions-change',
  BLUR: 'blur',
  FOCUS: 'focus',
  READY: 'ready',
  CONTENTS_CHANGE: 'contents-change',
  CARET_CHANGE: 'caret-change',
  SUGGESTION_KEY: 'suggestion-key',
} as const;
export type EditorEvent = (typeof EditorEvent)[keyof typeof EditorEvent];

/**
 * Changes of the text cause these events only after a `listen` command, because each of them
 * contains the whole text.
 */
export const ON_REQUEST: ReadonlySet<string> = new Set([
  EditorEvent.EDITOR_CHANGE,
  EditorEvent.TEXT_CHANGE,
  EditorEvent.HTML_CHANGE,
]);

/** The commands that the page answers. */
export const REQUESTS: ReadonlySet<string> = new Set([
  EditorCommand.HAS_FOCUS,
  EditorCommand.GET_DIMENSIONS,
  EditorCommand.GET_CONTENTS,
  EditorCommand.GET_TEXT,
  EditorCommand.GET_BOUNDS,
  EditorCommand.GET_SELECTION,
  EditorCommand.GET_FORMAT,
  EditorCommand.GET_LEAF,
  EditorCommand.GET_HTML,
  EditorCommand.GET_LENGTH,
  EditorCommand.REMOVE_FORMAT,
  EditorCommand.FORMAT_TEXT,
  EditorCommand.FORMAT_LINE,
  EditorCommand.GET_HASHTAGS,
  EditorCommand.FINISH,
]);

/** The names of each command's arguments in its message. */
export const ARGUMENT_NAMES: Record<EditorCommand, readonly string[]> = {
  blur: [],
  dangerouslyPasteHTML: ['index', 'html'],
  deleteText: ['index', 'length', 'source'],
  enable: ['value'],
  finish: [],
  focus: [],
  format: ['name', 'value', 'source'],
  formatLine: ['index', 'length', 'formats', 'source'],
  formatText: ['index', 'length', 'formats', 'source'],
  getBounds: ['index', 'length'],
  getContents: ['index', 'length'],
  getDimensions: [],
  getFormat: ['index', 'length'],
  getHashtags: [],
  getHtml: [],
  getLeaf: ['index'],
  getLength: [],
  getSelection: [],
  getText: ['index', 'length'],
  hasFocus: [],
  insertEmbed: ['index', 'type', 'value', 'source'],
  insertMention: ['value', 'options'],
  insertText: ['index', 'text', 'formats', 'source'],
  listen: ['value'],
  pressEarlier: ['value'],
  removeFormat: ['index', 'length', 'source'],
  selectMention: ['value', 'options'],
  setColors: ['value'],
  setContents: ['delta', 'source'],
  setSelection: ['index', 'length', 'source'],
  setText: ['text'],
  showSuggestions: ['value'],
  startMention: ['value'],
  update: [],
  updateContents: ['delta'],
};

/** Events whose data is passed to the listeners as separate arguments, and the names of these. */
export const LISTENER_PARTS: Partial<Record<EditorEvent, readonly string[]>> = {
  'editor-change': ['eventName', 'args'],
  'text-change': ['delta', 'oldDelta', 'source'],
  selectionChange: ['range', 'oldRange', 'source'],
};

export interface CommandMessage {
  command: EditorCommand;
  key?: string;
  [argument: string]: unknown;
}

export interface PageMessage {
  command: EditorCommand | EditorEvent;
  key?: string;
  data?: unknown;
}
