import { type ReactNode, useState } from 'react';
import { makeLazyComponent } from '../../navigation/make-lazy-component';
import { SheetHost } from '../../ui-kit/BottomSheet/SheetHost';
import { useBottomSheetControllers } from '../../ui-kit/BottomSheet/use-bottom-sheet-controllers';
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
