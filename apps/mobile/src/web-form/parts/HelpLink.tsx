import { openUrl } from '@korvane/platform';
import { Typography } from '@korvane/ui-kit';
import { Logger } from '@korvane/utils';
import type { ReactNode } from 'react';

type Props = { href: string; children?: ReactNode };

/** Opens outside of this page, so that the form keeps its input. */
export const HelpLink = ({ href, children }: Props) => (
  <Typography onPress={() => openUrl(href).catch(Logger.error)} role="link" weight="bold">
    {children}
  </Typography>
);
