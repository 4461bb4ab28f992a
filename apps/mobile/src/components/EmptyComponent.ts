/** For where there must be a component and nothing is to be seen. */
export const EmptyComponent = () => null;
