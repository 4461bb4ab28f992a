type Child = Node | string | false | null | undefined;

export const create = <Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  properties: Partial<HTMLElementTagNameMap[Name]> = {},
  ...children: Child[]
) => {
  const element = Object.assign(document.createElement(name), properties);
  element.append(...children.filter((child) => child !== false && child != null));
  return element;
};

/** A link to another page of the application, which also starts with a preview. */
export const createLink = (page: 'database' | 'u', name: string, ...children: Child[]) =>
  create('a', { href: `/${page}/${encodeURIComponent(name)}` }, ...children);

/**
 * A link without an address, for something that only the screen can do. `handOver` repeats a press
 * on it there.
 */
export const createDeferredLink = (...children: Child[]) =>
  create('a', { className: 'deferred', href: '#' }, ...children);
