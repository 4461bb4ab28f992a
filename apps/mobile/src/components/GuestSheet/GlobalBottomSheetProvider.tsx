import type { ReactNode } from 'react';
import { SheetHost } from '../../ui-kit/BottomSheet/SheetHost';
import { useBottomSheetControllers } from '../../ui-kit/BottomSheet/use-bottom-sheet-controllers';
import { AuthBottomSheetView } from './AuthBottomSheetView';
import { AuthBottomSheet } from './auth-bottom-sheet';

/** Lets everything inside open sheets, among them the one that invites guests to sign up. */
export const GlobalBottomSheetProvider = ({ children }: { children: ReactNode }) => {
  const controller = useBottomSheetControllers();
  return (
    <SheetHost>
      <AuthBottomSheet value={controller}>
        {children}
        <AuthBottomSheetView />
      </AuthBottomSheet>
    </SheetHost>
  );
};
