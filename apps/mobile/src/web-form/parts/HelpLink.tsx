import { openUrl } from '@korvane/platform';
import { Typography } from '@korvane/ui-kit';
import { Logger } from '@korvane/utils';
import type { ReactNode } from 'react';

type Props = { href: string; children?: ReactNode };

/** Opens beside the form, which stays as it is. */
export const HelpLink = ({ href, children }: Props) => (
  <Typography onPress={() => openUrl(href).catch(Logger.error)} role="link" weight="bold">
    {children}
  </Typography>
);
