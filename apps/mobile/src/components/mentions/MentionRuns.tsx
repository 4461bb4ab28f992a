import type { readInputText } from '@korvane/delta';
import { separateTexts } from '@korvane/platform';
import { type StyleProp, Text, type TextStyle } from 'react-native';

type Props = { content: ReturnType<typeof readInputText>; style: StyleProp<TextStyle> };

/** The text of a field with its mentions highlighted. */
export const MentionRuns = ({ content: { text, mentions }, style }: Props) => (
  <>
    {separateTexts([
      mentions.map(({ start, end }, index) => [
        text.slice(mentions[index - 1]?.end ?? 0, start),
        <Text key={start} style={style}>
          {text.slice(start, end)}
        </Text>,
      ]),
      text.slice(mentions.at(-1)?.end ?? 0),
    ])}
  </>
);
