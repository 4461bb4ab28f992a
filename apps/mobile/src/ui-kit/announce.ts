let region: HTMLElement | undefined;

/** Has a screen reader say what is only seen, whatever has the focus. */
export const announce = (text: string) => {
  region ??= addRegion();
  // A new element is read even if it says the same as the last one.
  const message = document.createElement('p');
  message.textContent = text;
  // A region that comes together with its first text isn't read out.
  setTimeout(() => region?.replaceChildren(message), 100);
};

const addRegion = () => {
  const element = document.createElement('div');
  element.ariaLive = 'polite';
  Object.assign(element.style, { position: 'fixed', clipPath: 'inset(50%)', height: '1px' });
  document.body.append(element);
  return element;
};
