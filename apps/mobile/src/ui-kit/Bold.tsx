import { Trans, useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import type { ComponentProps, ReactElement } from 'react';

type TypographyProps = ComponentProps<typeof Typography>;

type Props = Omit<ComponentProps<typeof Trans>, 'components' | 'i18nKey' | 'ns' | 'parent'> & {
  i18nKey: string;
  ns?: string;
  /** Of the whole sentence. */
  parentProps?: TypographyProps;
  /** Of each part in bold. */
  boldProps?: TypographyProps;
  /** What stands for other tags of the sentence, by their names. */
  components?: Record<string, ReactElement>;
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
