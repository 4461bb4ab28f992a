/** Other schemes could run a script, read a file or open another application. */
export const isWebAddress = (address: string) =>
  URL.canParse(address) && /^https?:$/.test(new URL(address).protocol);
