import { type ReactNode, useState } from 'react';
import { SheetHost } from '../../controls/BottomSheet/SheetHost';
import { useBottomSheetControllers } from '../../controls/BottomSheet/use-bottom-sheet-controllers';
import { makeLazyComponent } from '../../navigation/make-lazy-component';
import { AuthBottomSheet } from '../GuestSheet/auth-bottom-sheet';

const LazyView = makeLazyComponent(async () => {
  const { AuthBottomSheetView } = await import('../GuestSheet/AuthBottomSheetView');
  return AuthBottomSheetView;
});

/** Hosts the sheets of its children, including the one that invites guests to sign up. */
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
