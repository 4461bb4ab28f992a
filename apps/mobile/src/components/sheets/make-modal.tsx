import { getDisplayName } from '@korvane/utils';
import { type ComponentType, memo } from 'react';
import { UnderSheets } from '../../controls/BottomSheet/UnderSheets';
import { GlobalBottomSheetProvider } from './GlobalBottomSheetProvider';

/** Wraps a screen that opens above others, so that its sheets open above it as well. */
export const makeModal = <Props extends object>(Component: ComponentType<Props>) => {
  const Modal = memo((props: Props) => (
    <GlobalBottomSheetProvider>
      <UnderSheets>
        <Component {...props} />
      </UnderSheets>
    </GlobalBottomSheetProvider>
  ));
  Modal.displayName = `Modal_${getDisplayName(Component)}`;
  return Modal;
};
