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

/** Leads to another page of ours, which begins just like this one. */
export const createLink = (page: 'database' | 'u', name: string, ...children: Child[]) =>
  create('a', { href: `/${page}/${encodeURIComponent(name)}` }, ...children);

/** Has no address of its own. A press is remembered, and done by the screen once it is here. */
export const createWish = (...children: Child[]) =>
  create('a', { className: 'wish', href: '#' }, ...children);
