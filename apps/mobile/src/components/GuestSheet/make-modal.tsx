import { getDisplayName } from '@korvane/utils';
import { type ComponentType, memo } from 'react';
import { GlobalBottomSheetProvider } from './GlobalBottomSheetProvider';

/** For screens above the others: their sheets open above them, too. */
export const makeModal = <Props extends object>(Component: ComponentType<Props>) => {
  const Modal = memo((props: Props) => (
    <GlobalBottomSheetProvider>
      <Component {...props} />
    </GlobalBottomSheetProvider>
  ));
  Modal.displayName = `Modal_${getDisplayName(Component)}`;
  return Modal;
};
