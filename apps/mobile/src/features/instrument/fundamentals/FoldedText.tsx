/*
 * Cuts a long text to a number of lines and puts a link behind it; once opened, it stays open.
 */
import { useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import { useState } from 'react';
import { LineLimit } from '../../../ui-kit/LineLimit/LineLimit';

type Props = { numberOfLines: number; children: string };

/** The beginning of a long text; a press shows the rest. */
export const FoldedText = ({ numberOfLines, children: text }: Props) => {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  if (isOpen) return <Typography>{text}</Typography>;
  // Measured as part of the suffix, so the cut leaves room for the link on the last line.
  const more = t('shared:show_more');
  return (
    <LineLimit numberOfLines={numberOfLines} size="large" suffix={`... ${more}`} text={text}>
      {({ end }) => {
        // Without a position to cut at, the text appears without a link, still limited to the
        // lines.
        if (end === undefined) return <Typography numberOfLines={numberOfLines}>{text}</Typography>;
        const beginning = `${text.slice(0, end).trimEnd()}... `;
        return (
          <Typography onPress={() => setIsOpen(true)}>
            {beginning}
            <Typography color="link">{more}</Typography>
          </Typography>
        );
      }}
    </LineLimit>
  );
};
