import { Trans, useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';

type TypographyProps = ComponentProps<typeof Typography>;

type Props = Omit<ComponentProps<typeof Trans>, 't'> & {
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
        {...props}
        components={{ bold: <Typography weight="bold" {...boldProps} />, ...components }}
        t={t}
      />
    </Typography>
  );
};
