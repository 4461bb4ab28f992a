import { createContext, useContext } from 'react';
import type { SheetController } from '../../controls/BottomSheet/use-bottom-sheet-controllers';

const doNothing = () => {};

/** Opens and closes the sheet that invites a guest to sign up. */
export const AuthBottomSheet = createContext<SheetController>([false, doNothing, doNothing]);

export const useAuthBottomContext = () => useContext(AuthBottomSheet);
