import { getScale } from '@korvane/ui-kit';
import { STYLES } from './styles';

/** The texts of a post in their order, with their formats. Other people have written them. */
export type Text = {
  insert: unknown;
  attributes?: { bold?: unknown; link?: unknown; mention?: unknown } | null;
}[];

export interface Description {
  kind: 'instrument' | 'person' | 'post';
  picture?: string | null;
  darkPicture?: string | null;
  title?: string;
  subtitle?: string | null;
  /** A line follows that only the application can write. */
  hasHeadline?: boolean;
  text?: Text;
}

/**
 * Shows the beginning of a linked screen where the splash was, each thing where that screen will have
 * it. Behind a closed root, nobody who looks for the screen's own texts finds these.
 */
export const showPreview = (description: Description) => {
  const splash = document.querySelector<HTMLElement>('#splash');
  // The application was quicker.
  if (!splash || splash.inert) return;
  const { kind, title, subtitle, hasHeadline, text = [] } = description;
  const picture = (isDark() && description.darkPicture) || description.picture;
  const page = create('main', kind, [
    create('header', '', [
      picture
        ? Object.assign(create('img'), { alt: '', fetchPriority: 'high', src: picture })
        : create('i'),
      create('div', '', [create('h1', '', [title]), create('p', '', [subtitle])]),
    ]),
    hasHeadline && create('hr'),
    create('article', '', text.map(createPart)),
  ]);
  page.style.zoom = String(getScale({ width: innerWidth, height: innerHeight }));
  splash.attachShadow({ mode: 'closed' }).append(create('style', '', [STYLES]), page);
  splash.dataset.preview = kind;
};

const createPart = ({ insert, attributes }: Text[number]) => {
  const { bold, link, mention } = attributes ?? {};
  const text = typeof insert === 'string' ? insert : '';
  if (mention || link) return create('b', 'link', [text]);
  return bold ? create('b', '', [text]) : text;
};

const create = <Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  className = '',
  children: (Node | string | false | null | undefined)[] = [],
) => {
  const element = document.createElement(name);
  element.className = className;
  element.append(...children.filter((child) => child !== false && child != null));
  return element;
};

const isDark = () => {
  const { colorScheme } = document.documentElement.style;
  return colorScheme ? colorScheme === 'dark' : matchMedia('(prefers-color-scheme: dark)').matches;
};
