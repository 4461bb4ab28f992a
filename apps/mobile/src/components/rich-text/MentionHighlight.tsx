import { linkMatcher, type MentionData } from '@korvane/delta';
import { Typography, type TypographyProps } from '@korvane/ui-kit';
import { Logger } from '@korvane/utils';
import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { Text } from 'react-native';
import { getRenderMentionData } from './mention-target';
import { openTextLink } from './open-text-link';

type Marks = {
  /** In the order in which they appear in the text. */
  mentions: readonly MentionData[];
  /** Props for texts without a text element of their own. */
  textProps?: TypographyProps;
  /** Props for links and mentions. */
  linkTextProps?: TypographyProps;
  /** The hashtag on whose page the text is shown. */
  hashtag?: string;
};

type Parent = ReactElement<{ children?: ReactNode }>;

interface Segment {
  start: number;
  text: string;
  textProps: TypographyProps;
}

/** Makes mentions and links in already rendered texts clickable. */
export const MentionHighlight = ({ children, ...marks }: Marks & { children: ReactNode }) =>
  mark(children, marks);

const mark = (nodes: ReactNode, marks: Marks): ReactNode =>
  Children.map(nodes, (node) => {
    if (typeof node === 'string') {
      return (
        <Typography size="medium" {...marks.textProps}>
          {markText(node, marks)}
        </Typography>
      );
    }
    if (!isValidElement(node)) return node;
    const element = node as Parent;
    const { children } = element.props;
    if (children === undefined) return element;
    const isText = element.type === Text || element.type === Typography;
    if (!isText) return cloneElement(element, {}, mark(children, marks));
    return typeof children === 'string'
      ? cloneElement(element, {}, markText(children, marks))
      : element;
  });

const markText = (text: string, marks: Marks): ReactNode => {
  try {
    const segments = [...findMentions(text, marks), ...findLinks(text)];
    segments.sort((one, other) => one.start - other.start);
    let end = 0;
    const parts = segments.map((segment) => {
      // Skips a match inside of another one.
      if (segment.start < end) return null;
      const before = text.slice(end, segment.start);
      end = segment.start + segment.text.length;
      return [
        before,
        <Typography
          color="link"
          key={`${segment.text}-${segment.start}`}
          size="medium"
          weight="bold"
          {...segment.textProps}
          {...marks.linkTextProps}
        >
          {segment.text}
        </Typography>,
      ];
    });
    return [...parts, text.slice(end)];
  } catch (error) {
    Logger.error(error);
    return text;
  }
};

const findLinks = (text: string): Segment[] =>
  (linkMatcher.match(text) ?? []).map(({ index, text: shown, url }) => ({
    start: index,
    text: shown,
    textProps: { onPress: () => openTextLink(url) },
  }));

const findMentions = (text: string, { hashtag, mentions }: Marks): Segment[] => {
  let cursor = 0;
  return mentions.flatMap((mention) => {
    const [shown, textProps] = getRenderMentionData({ ...mention, hashtag });
    const start = text.indexOf(shown, cursor);
    if (!shown || start < 0) return [];
    cursor = start + shown.length;
    return { start, text: shown, textProps };
  });
};
