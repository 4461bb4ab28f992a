import { Typography, type TypographyProps, useTheme } from '@korvane/ui-kit';
import { applyAlpha } from '@korvane/ui-kit/constants';
import { escapeRegExp } from 'es-toolkit/string';

type Props = Pick<TypographyProps, 'color' | 'italic' | 'size' | 'weight'> & {
  text: string;
  search: string;
};

/** A part of a text with the searched words highlighted. */
export const SearchedText = ({ text, search, ...look }: Props) => {
  const { palette } = useTheme();
  // Changes only the background, because other formats would change the measured width.
  const style = { backgroundColor: applyAlpha(palette.commentHighlightBackground, 0.4) };
  return splitAtFound(text, search).map(({ part, start, isFound }) => (
    <Typography key={start} {...look} style={isFound && style}>
      {part}
    </Typography>
  ));
};

const splitAtFound = (text: string, search: string) => {
  const parts = text.split(new RegExp(`(${escapeRegExp(search)})`, 'iu'));
  return parts
    .map((part, index) => ({
      part,
      start: parts.slice(0, index).join('').length,
      isFound: index % 2 === 1,
    }))
    .filter(({ part }) => part);
};
