/** For places that need a component but show nothing. */
export const EmptyComponent = () => null;
