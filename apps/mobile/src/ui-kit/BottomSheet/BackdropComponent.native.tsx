import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import type { BackdropProps } from './sheet-props';
import { CLOSE_STATE_INDEX, INITIAL_INDEX } from './sheet-state';

/** What the page behind a sheet disappears under. */
export const BackdropComponent = (props: BackdropProps) => (
  <BottomSheetBackdrop
    appearsOnIndex={INITIAL_INDEX}
    disappearsOnIndex={CLOSE_STATE_INDEX}
    opacity={0.9}
    // The sheet adds where it stands.
    {...(props as BottomSheetBackdropProps)}
  />
);
