import { createDynamicStyles } from '@korvane/ui-kit';

const CORNER = { borderTopLeftRadius: 16, borderTopRightRadius: 16 };

/** What a panel looks like, whoever moves it. */
export const useSheetStyles = createDynamicStyles(({ palette }) => ({
  background: { backgroundColor: palette.bottomSheetBackground, ...CORNER },
  // Below the screen's end, seen where a sheet rises to a new height.
  floor: {
    position: 'absolute',
    top: '100%',
    width: '100%',
    height: 812,
    backgroundColor: palette.bottomSheetBackground,
  },
  handle: { alignItems: 'center', padding: 10, ...CORNER },
  indicator: { width: 32, height: 4, borderRadius: 2, backgroundColor: palette.bottomSheetText },
}));
