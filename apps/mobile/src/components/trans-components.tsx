import { Typography } from '@korvane/ui-kit';
import type { ComponentProps, ReactElement } from 'react';
import { LineBreaker, TransLink } from './TransLink';

const FORMS = {
  default: Typography,
  headline: Typography.Headline,
  numeric: Typography.Numeric,
};

type Options = Partial<ComponentProps<typeof TransLink>> & { type?: keyof typeof FORMS };

/** Components for the tags in a translated text, for the `components` prop of `Trans`. */
export const getTransComponents = ({ type = 'default', ...linkProps }: Options = {}) => {
  const { href, size } = linkProps;
  const Text = FORMS[type];
  const components: Record<string, ReactElement> = {
    br: <LineBreaker />,
    strong: <Text size={size} weight="bold" />,
    em: <Text italic size={size} />,
    u: <Text size={size} underline />,
    del: <Text lineThrough size={size} />,
  };
  if (href) components.a = <TransLink {...linkProps} href={href} />;
  return components;
};

type Post = {
  /** Set once the user has switched between the original text and the translation. */
  collapseState?: { isTranslated?: boolean | null } | null;
  translated?: { translated_content?: string | null } | null;
};

export const isTranslated = ({ collapseState, translated }: Post): boolean =>
  collapseState?.isTranslated ?? Boolean(translated?.translated_content);
