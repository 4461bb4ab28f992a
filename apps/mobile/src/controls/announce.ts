let region: HTMLElement | undefined;

/** Has a screen reader say a text, whichever element has the focus. */
export const announce = (text: string) => {
  region ??= addRegion();
  // A new element is read out even if its text is the same as before.
  const message = document.createElement('p');
  message.textContent = text;
  // A live region isn't read out if it is added together with its first text.
  setTimeout(() => region?.replaceChildren(message), 100);
};

const addRegion = () => {
  const element = document.createElement('div');
  element.ariaLive = 'polite';
  Object.assign(element.style, { position: 'fixed', clipPath: 'inset(50%)', height: '1px' });
  document.body.append(element);
  return element;
};
