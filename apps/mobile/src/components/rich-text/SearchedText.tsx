import { separateTexts } from '@korvane/platform';
import { useTheme } from '@korvane/ui-kit';
import { applyAlpha } from '@korvane/ui-kit/constants';
import { escapeRegExp } from 'es-toolkit/string';
import { Text } from 'react-native';

/** A part of a text with the searched words highlighted. All else looks as in the text around it. */
export const SearchedText = ({ text, search }: { text: string; search: string }) => {
  const { palette } = useTheme();
  // Changes only the background, because other formats would change the measured width.
  const style = { backgroundColor: applyAlpha(palette.commentHighlightBackground, 0.4) };
  const parts = text.split(new RegExp(`(${escapeRegExp(search)})`, 'iu'));
  return separateTexts(
    parts.map((part, index) =>
      index % 2 === 1 ? (
        <Text allowFontScaling={false} key={parts.slice(0, index).join('').length} style={style}>
          {part}
        </Text>
      ) : (
        part
      ),
    ),
  );
};
