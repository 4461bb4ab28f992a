import { makeLazyComponent } from '../navigation/make-lazy-component';
import type { BottomSheetProps } from '../ui-kit/BottomSheet/BottomSheet';
import { OnceOpened } from '../ui-kit/BottomSheet/OnceOpened';

const LazySheet = makeLazyComponent(async () => {
  const { BottomSheet } = await import('../ui-kit/BottomSheet/BottomSheet');
  return BottomSheet;
});

/** For what every page has and few people open: the code of sheets comes after the first screen. */
export const LaterSheet = (props: BottomSheetProps) => (
  <OnceOpened open={props.open}>
    <LazySheet {...props} />
  </OnceOpened>
);
