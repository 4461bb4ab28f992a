import { Trans, useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';

type TypographyProps = ComponentProps<typeof Typography>;

type Props = ComponentProps<typeof Trans> & {
  /** For the whole sentence. */
  parentProps?: TypographyProps;
  /** For each part in bold. */
  boldProps?: TypographyProps;
};

/** A translated sentence whose parts marked `<bold>` stand out. */
export const Bold = ({ boldProps, components, parentProps, ...props }: Props) => {
  const { t } = useTranslation();
  return (
    <Typography {...parentProps}>
      <Trans
        t={t}
        {...props}
        components={{ bold: <Typography weight="bold" {...boldProps} />, ...components }}
      />
    </Typography>
  );
};
