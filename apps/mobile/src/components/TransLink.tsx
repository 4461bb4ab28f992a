import { Typography } from '@korvane/ui-kit';
import type { ComponentProps, ReactNode } from 'react';
import { tryToOpenWebAppUrlInsideTheApp } from '../links/open-link';

type Props = {
  href: string;
  size?: ComponentProps<typeof Typography>['size'];
  testID?: string;
  children?: ReactNode;
};

/** A link inside a translated text. */
export const TransLink = ({ href, size, testID, children }: Props) => (
  <Typography
    onPress={() => tryToOpenWebAppUrlInsideTheApp(href)}
    size={size}
    testID={testID}
    weight="bold"
  >
    {children}
  </Typography>
);

const NEW_LINE = '\n';
export const LineBreaker = () => <Typography>{NEW_LINE}</Typography>;
