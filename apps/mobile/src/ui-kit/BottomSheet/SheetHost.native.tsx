import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { LayerHost } from '../Layer/LayerHost';

/** Where sheets and other layers are drawn on a device: above everything inside. */
export const SheetHost = ({ children }: { children: ReactNode }) => (
  <BottomSheetModalProvider>
    <LayerHost>{children}</LayerHost>
  </BottomSheetModalProvider>
);
