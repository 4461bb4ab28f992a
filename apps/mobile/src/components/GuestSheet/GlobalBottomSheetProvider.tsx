import type { ComponentType, ReactNode } from 'react';
import { AfterFirstScreen } from '../../start/AfterFirstScreen';
import { SheetHost } from '../../ui-kit/BottomSheet/SheetHost';
import { useBottomSheetControllers } from '../../ui-kit/BottomSheet/use-bottom-sheet-controllers';
import { AuthBottomSheet } from './auth-bottom-sheet';

/** Lets everything inside open sheets, among them the one that invites guests to sign up. */
export const GlobalBottomSheetProvider = ({ children }: { children: ReactNode }) => {
  const controller = useBottomSheetControllers();
  return (
    <SheetHost>
      <AuthBottomSheet value={controller}>
        {children}
        <AfterFirstScreen>
          <AuthBottomSheetView />
        </AfterFirstScreen>
      </AuthBottomSheet>
    </SheetHost>
  );
};

/** The code of sheets runs when the first one is drawn. */
const AuthBottomSheetView = () => {
  const View: ComponentType = require('./AuthBottomSheetView').AuthBottomSheetView;
  return <View />;
};
