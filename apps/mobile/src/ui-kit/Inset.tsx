import { createContext, type ReactNode, useContext } from 'react';

const Contents = createContext<ReactNode>(null);

/**
 * Contents that change often. What stands between them and their `Place` isn't drawn anew along with
 * them.
 */
export const Inset = ({ contents, children }: { contents: ReactNode; children: ReactNode }) => (
  <Contents value={contents}>{children}</Contents>
);

/** Where the contents of the `Inset` around it stand. */
export const Place = () => useContext(Contents);
