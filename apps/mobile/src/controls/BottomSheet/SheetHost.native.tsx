import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { LayerHost } from '../Layer/LayerHost';
import { OpenSheets } from './open-sheets';

/** Draws sheets and other layers above its children, on phones. */
export const SheetHost = ({ children }: { children: ReactNode }) => (
  <OpenSheets>
    <BottomSheetModalProvider>
      <LayerHost>{children}</LayerHost>
    </BottomSheetModalProvider>
  </OpenSheets>
);
