import { type ComponentType, type ReactNode, useState } from 'react';
import { SheetHost } from '../../ui-kit/BottomSheet/SheetHost';
import { useBottomSheetControllers } from '../../ui-kit/BottomSheet/use-bottom-sheet-controllers';
import { AuthBottomSheet } from './auth-bottom-sheet';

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
        {isNeeded && <AuthBottomSheetView />}
      </AuthBottomSheet>
    </SheetHost>
  );
};

/** Its code runs when a guest first needs it. */
const AuthBottomSheetView = () => {
  const View: ComponentType = require('./AuthBottomSheetView').AuthBottomSheetView;
  return <View />;
};
