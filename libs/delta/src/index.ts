export { parseDeltaFromApi } from './api-text';
export {
  ATTRIBUTES_KEY,
  createDelta,
  type Delta,
  getValidDelta,
  HYPER_LINK_ATTRIBUTE,
  hasNotEmptyContent,
  INDENT_ATTRIBUTE,
  INSERT_FIELD,
  isDeltaHyperlink,
  isDeltaValid,
  LIST_ATTRIBUTE,
  ListAttributeValue,
  MENTION_ATTRIBUTE,
  NEW_LINE,
  OPS_FIELD,
  type Operation,
  TEXT_ATTRIBUTES,
  TextAttribute,
  trimStartDelta,
  tryTextToDelta,
  WHITE_SPACE,
} from './delta';
export {
  EditorEvent,
  getMentionBlotAttributes,
  getMentionBlotNodeText,
  IndentFormatValue,
  MAX_INDENT,
  MENTION_MODULE_NAME,
  type MentionBlot,
  OPERATIONS_WHITE_LIST,
  Source,
} from './editor';
export {
  countReplaced,
  editInputText,
  findHashtags,
  findTypedMention,
  insertMention,
  isMaybeAmount,
  readInputText,
  type TextRange,
  type TypedMention,
} from './input-text';
export { readMention } from './lines';
export { getLinkAddress } from './link-address';
export { correctLabels } from './link-labels';
export { linkMatcher } from './links';
export {
  FIELD_SEPARATOR,
  getHashtagMentionValue,
  getInstrumentMentionValue,
  getIsHashtagValid,
  getMentionProperties,
  getMentionText,
  getProfileMentionValue,
  isMentionType,
  MENTION_KEY_BY_TYPE,
  MENTION_TYPE_BY_KEY,
  MENTIONS_KEYS,
  type Mention,
  MentionTrigger,
  MentionType,
} from './mentions';
export { getMentionsFromDelta } from './mentions-of-delta';
export { deltaToPlainText } from './plain-text';
export {
  type BlockNode,
  type BreakNode,
  deltaToRenderTree,
  type HyperlinkNode,
  type InlineNode,
  type MentionNode,
  RenderNodeType,
  type RenderTree,
  type TextNode,
} from './render-tree';
export {
  CustomMentionType,
  defaultMentionReplacer,
  getMentionInputSchemeString,
  getMentionObjDataFromScheme,
  getObjectFromProperties,
  type MentionData,
  mentionKeyRegExp,
  parseTextFromApi,
  parseTextFromApiWithMentions,
  parseTextToApi,
  replaceMention,
  replaceMentionRegExp,
} from './scheme';
export { trimRenderTree, truncateInlineNode, truncatePlainNodeText } from './trim';
