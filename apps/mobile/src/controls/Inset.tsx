import { createContext, type ReactNode, useContext } from 'react';

const Contents = createContext<ReactNode>(null);

/**
 * Passes contents that change often to the `Place` below. The components in between don't render
 * again with each change.
 */
export const Inset = ({ contents, children }: { contents: ReactNode; children: ReactNode }) => (
  <Contents value={contents}>{children}</Contents>
);

/** Renders the contents of the `Inset` around it. */
export const Place = () => useContext(Contents);
