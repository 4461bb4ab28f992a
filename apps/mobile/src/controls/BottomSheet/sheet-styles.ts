import { createDynamicStyles } from '@korvane/ui-kit';

const CORNER = { borderTopLeftRadius: 16, borderTopRightRadius: 16 };

/** The look of a sheet, in browsers and on phones. */
export const useSheetStyles = createDynamicStyles(({ palette }) => ({
  background: { backgroundColor: palette.bottomSheetBackground, ...CORNER },
  // Continues the sheet below the screen; visible while the sheet grows to a new height.
  extension: {
    position: 'absolute',
    top: '100%',
    width: '100%',
    height: 812,
    backgroundColor: palette.bottomSheetBackground,
  },
  handle: { alignItems: 'center', padding: 10, ...CORNER },
  indicator: { width: 32, height: 4, borderRadius: 2, backgroundColor: palette.bottomSheetText },
}));
