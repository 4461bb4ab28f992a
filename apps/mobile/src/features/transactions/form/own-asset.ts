import { createContext } from 'react';

/**
 * Holds the name of an asset that no search has found, and a function that enters it on the tab for
 * custom assets. While a transaction is edited, there are no tabs and both are missing.
 */
export const OwnAssetContext = createContext<{ name?: string; add?: (name: string) => void }>({});
