import { Typography, type TypographyProps, useTheme } from '@korvane/ui-kit';
import { applyAlpha } from '@korvane/ui-kit/constants';
import { escapeRegExp } from 'es-toolkit/string';

type Props = Pick<TypographyProps, 'color' | 'italic' | 'size' | 'weight'> & {
  text: string;
  search: string;
};

/** A part of a text, in which whatever was searched for stands out. */
export const SearchedText = ({ text, search, ...look }: Props) => {
  const { palette } = useTheme();
  // Letters keep their width, since the text was measured without it.
  const style = { backgroundColor: applyAlpha(palette.commentHighlightBackground, 0.4) };
  return splitAtFound(text, search).map(({ part, start, isFound }) =>
    isFound ? (
      <Typography key={start} {...look} style={style}>
        {part}
      </Typography>
    ) : (
      part
    ),
  );
};

const splitAtFound = (text: string, search: string) => {
  const parts = text.split(new RegExp(`(${escapeRegExp(search)})`, 'iu'));
  return parts.map((part, index) => ({
    part,
    start: parts.slice(0, index).join('').length,
    isFound: index % 2 === 1,
  }));
};
