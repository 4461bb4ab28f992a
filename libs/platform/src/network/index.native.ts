/** A device says nothing about its network without a further package, so it passes for online. */
export const network = {
  isOnline: (): boolean => true,
  subscribe: (_onChange: () => void) => () => {},
};
