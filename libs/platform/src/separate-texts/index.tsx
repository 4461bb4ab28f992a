import {
  Children,
  cloneElement,
  Fragment,
  isValidElement,
  type ReactElement,
  type ReactNode,
} from 'react';

/**
 * Gives each text an element of its own, unless it is the whole content of its parent. Browsers that
 * translate a page replace its texts, and React can't change or remove a replaced text that has
 * neighbours. `isWhole` says that the parent contains nothing else than these children.
 */
export const separateTexts = (children: ReactNode, isWhole = false): ReactNode => {
  if (isWhole && !Array.isArray(children) && !isFragment(children)) return children;
  const parts = Children.toArray(children);
  if (isWhole && parts.every(isText)) return parts.join('');
  return parts.map((part, index) => {
    // biome-ignore lint/suspicious/noArrayIndexKey: a text is its place in the line
    if (isText(part)) return <span key={index}>{part}</span>;
    return isFragment(part) ? cloneElement(part, {}, separateTexts(part.props.children)) : part;
  });
};

const isText = (part: ReactNode) => typeof part === 'string' || typeof part === 'number';

const isFragment = (part: ReactNode): part is ReactElement<{ children?: ReactNode }> =>
  isValidElement(part) && part.type === Fragment;
