import { createContext } from 'react';

/**
 * For what no market trades: whoever has searched for it in vain goes on with its name on the last
 * tab. While an entry is changed there are no tabs, and nothing to add.
 */
export const OwnAssetContext = createContext<{ name?: string; add?: (name: string) => void }>({});
