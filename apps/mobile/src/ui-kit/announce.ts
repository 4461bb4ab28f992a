let region: HTMLElement | undefined;

/** Has a screen reader say what is only seen, whatever has the focus. */
export const announce = (text: string) => {
  if (!region) {
    region = document.createElement('div');
    region.ariaLive = 'polite';
    Object.assign(region.style, { position: 'fixed', clipPath: 'inset(50%)', height: '1px' });
    document.body.append(region);
  }
  // A new element is read even if it says the same as the last one.
  const message = document.createElement('p');
  message.textContent = text;
  region.replaceChildren(message);
};
