import { type ReactNode, useState } from 'react';
import { SheetHost } from '../../ui-kit/BottomSheet/SheetHost';
import { useBottomSheetControllers } from '../../ui-kit/BottomSheet/use-bottom-sheet-controllers';
import { makeLazyComponent } from '../../utils/make-lazy-component';
import type { AuthBottomSheetView } from './AuthBottomSheetView';
import { AuthBottomSheet } from './auth-bottom-sheet';

const LazyView = makeLazyComponent(
  (): typeof AuthBottomSheetView => require('./AuthBottomSheetView').AuthBottomSheetView,
);

/** Lets everything inside open sheets, among them the one that invites guests to sign up. */
export const GlobalBottomSheetProvider = ({ children }: { children: ReactNode }) => {
  const controller = useBottomSheetControllers();
  const [isOpen] = controller;
  const [isNeeded, setIsNeeded] = useState(false);
  if (isOpen && !isNeeded) setIsNeeded(true);

  return (
    <SheetHost>
      <AuthBottomSheet value={controller}>
        {children}
        {isNeeded && <LazyView />}
      </AuthBottomSheet>
    </SheetHost>
  );
};
