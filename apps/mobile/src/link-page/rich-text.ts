import {
  type Delta,
  deltaToRenderTree,
  FIELD_SEPARATOR,
  getMentionBlotAttributes,
  getMentionObjDataFromScheme,
  getMentionText,
  type InlineNode,
  MentionType,
  RenderNodeType,
  type TextNode,
} from '@korvane/delta';
import { API_TAG } from '@korvane/delta/src/scheme';
import { create, createDeferredLink, createLink } from './elements';

const EM_SPACE = '\u2003';

/**
 * The text of a post, with the same lines as on the screen. Paragraphs are only separated by line
 * breaks.
 */
export const createText = (delta: Delta) =>
  deltaToRenderTree(delta).flatMap((block) =>
    block.type === RenderNodeType.Paragraph
      ? [...block.children.map(createPart), '\n']
      : block.items.map(({ indent, children }) =>
          create(
            'div',
            { className: indent === 1 ? 'inner item' : 'item' },
            create('div', {}, ...children.map(createPart)),
          ),
        ),
  );

const createPart = (node: InlineNode): Node | string => {
  switch (node.type) {
    case RenderNodeType.Break:
      return EM_SPACE;
    case RenderNodeType.Hyperlink:
      return createAddress(node.link, ...node.children.map(createLetters));
    case RenderNodeType.Mention: {
      const { type, props } = getMentionObjDataFromScheme(node.mention.scheme);
      if (type === MentionType.PROFILE) return createLink('u', node.mention.value, node.content);
      if (type === MentionType.SECURITY) return createLink('database', props.symbol, node.content);
      return createDeferredLink(node.content);
    }
    default:
      return createLetters(node);
  }
};

/** The delta contains only safe links. Those to other sites open in a new tab. */
const createAddress = (link: string, ...children: (Node | string)[]) => {
  const isForeign = link.startsWith('http') && new URL(link).origin !== location.origin;
  const target = isForeign ? '_blank' : '';
  return create('a', { href: link, rel: 'noopener', target }, ...children);
};

const createLetters = (node: TextNode) => {
  if (node.type === RenderNodeType.PlainText) return node.content;
  const { bold, color = '', content, italic } = node;
  const letters = create(
    'span',
    { className: `${bold ? 'bold' : ''} ${italic ? 'italic' : ''}` },
    content,
  );
  letters.style.color = color;
  return letters;
};

const ADDRESS = /https?:\/\/[^\s<]+/;

/** Texts without formats may contain mentions and links, too. */
export const createPlainText = (text: string) => {
  const parts = text.split(new RegExp(`(${API_TAG.source}|${ADDRESS.source})`, 'i'));
  return createText({
    ops: parts.map((insert) => {
      if (ADDRESS.test(insert)) return { insert, attributes: { link: insert } };
      const [, type = '', value = ''] = /^<(\w+):(.+)>$/.exec(insert) ?? [];
      const mention = getMentionBlotAttributes({
        type,
        value: value.replace('|', FIELD_SEPARATOR),
      });
      return getMentionText(mention) ? { insert, attributes: { mention } } : { insert };
    }),
  });
};
