import { Trans, useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';

type TypographyProps = ComponentProps<typeof Typography>;

type Props = Omit<ComponentProps<typeof Trans>, 't'> & {
  /** Props of the whole sentence. */
  parentProps?: TypographyProps;
  /** Props of each bold part. */
  boldProps?: TypographyProps;
};

/** A translated sentence whose `<bold>` parts are drawn in bold. */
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
