import {
  HYPER_LINK_ATTRIBUTE,
  INDENT_ATTRIBUTE,
  LIST_ATTRIBUTE,
  MENTION_ATTRIBUTE,
  TextAttribute,
} from './delta';
import { getMentionText, MENTION_KEY_BY_TYPE, type Mention, MentionType } from './mentions';

/** What has changed the text: the application or the user. */
export const Source = { API: 'api', USER: 'user', SILENT: 'silent' } as const;
export type Source = (typeof Source)[keyof typeof Source];

/** The events of the editor inside its page. */
export const EditorEvent = {
  TEXT_CHANGE: 'text-change',
  SELECTION_CHANGE: 'selection-change',
  EDITOR_CHANGE: 'editor-change',
} as const;
export type EditorEvent = (typeof EditorEvent)[keyof typeof EditorEvent];

export const IndentFormatValue = { PLUS: '+1', MINUS: '-1' } as const;
export type IndentFormatValue = (typeof IndentFormatValue)[keyof typeof IndentFormatValue];

export const MAX_INDENT = 1;

export const MENTION_MODULE_NAME = 'mention';

/** The formats that pasted text keeps. */
export const OPERATIONS_WHITE_LIST: readonly string[] = [
  TextAttribute.BOLD,
  TextAttribute.ITALIC,
  LIST_ATTRIBUTE,
  INDENT_ATTRIBUTE,
  HYPER_LINK_ATTRIBUTE,
  MENTION_ATTRIBUTE,
];

/** A mention that is inserted into the editor. */
export interface MentionBlot {
  type: string;
  value: string;
  index?: number;
  initValue?: string;
  search?: string;
}

export const getMentionBlotNodeText = ({ type, value }: MentionBlot): string =>
  getMentionText({ type, value }) ?? value;

export const getMentionBlotAttributes = ({ type, value }: MentionBlot): Mention => ({
  scheme:
    type === MentionType.HASHTAG ? `${MENTION_KEY_BY_TYPE[type]}${value}` : `<${type}:${value}>`,
  type,
  value,
});
