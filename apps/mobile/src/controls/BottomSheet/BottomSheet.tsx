import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { capitalize } from 'es-toolkit/string';
import { memo, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { Keyboard, type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import { TABLET_MAX_WIDTH } from '../../utils/app-constants';
import { HapticContext } from '../application-context';
import { TEXTS_APART } from '../texts-apart';
import { useLayer } from '../use-layer';
import { ContentWrapper } from './ContentWrapper';
import { DefaultContent, type SheetOption } from './DefaultContent';
import { Header, type HeaderProps } from './Header';
import { Sheet } from './Sheet';
import { SheetTheme } from './SheetTheme';
import type { SheetProps } from './sheet-props';
import { SheetOpenContext } from './sheet-state';
import { useAndroidBackHandler } from './use-android-back-handler';

export type BottomSheetProps = Omit<
  SheetProps,
  'backgroundStyle' | 'children' | 'height' | 'label' | 'open'
> & {
  open: boolean;
  /** Called when the user wants to close the sheet. The caller then sets `open` to false. */
  onClose?: () => void;
  title?: string;
  /** The text of the button that closes the sheet. */
  buttonText?: string;
  withCloseButton?: boolean;
  /** Replaces the title and the button. If it returns nothing, the sheet has no header. */
  renderHeader?: (props: HeaderProps) => ReactNode;
  /** The options to choose from, if the sheet has no children. */
  options?: readonly SheetOption[];
  /** The children are options, so screen readers get a menu. */
  isMenu?: boolean;
  /** The children contain a list that scrolls by itself. */
  hasList?: boolean;
  /** A fixed height. Without it, the sheet is as high as its content. */
  maxHeight?: SheetProps['height'];
  classes?: { [Part in 'sheet' | 'header' | 'content']?: StyleProp<ViewStyle> };
  children?: ReactNode;
};

/** A panel with a title that slides in from the bottom of the screen, above everything else. */
export const BottomSheet = memo(
  ({
    open,
    onClose,
    onDismiss = onClose,
    title,
    buttonText,
    withCloseButton,
    renderHeader = renderDefaultHeader,
    options = [],
    maxHeight,
    classes,
    children,
    isMenu,
    hasList = false,
    ...sheet
  }: BottomSheetProps) => {
    const { t } = useTranslation();
    const heading = title ?? capitalize(t('shared:options'));
    const visit = useVisit(open);
    useOpeningFeedback(open);

    const header = renderHeader({
      onPress: () => onClose?.(),
      title: heading,
      buttonText: buttonText || capitalize(t('shared:close')),
      withCloseButton,
    });
    return (
      <>
        {open && <BackPress onBack={onClose} />}
        <Sheet
          {...sheet}
          backgroundStyle={classes?.sheet}
          height={maxHeight}
          label={heading}
          onDismiss={onDismiss}
          open={open}
        >
          <SheetOpenContext value={open}>
            <Kept key={visit} open={open}>
              <SheetTheme>
                <View
                  {...TEXTS_APART}
                  accessibilityState={{ expanded: true }}
                  style={styles.area}
                  testID={TEST_IDS.BOTTOM_SHEET.INDEX}
                >
                  {header && <View style={[styles.header, classes?.header]}>{header}</View>}
                  <ContentWrapper
                    classes={classes}
                    hasList={hasList || sheet.enableContentPanningGesture === false}
                    isMenu={isMenu ?? children === undefined}
                  >
                    {children === undefined ? <DefaultContent options={options} /> : children}
                  </ContentWrapper>
                </View>
              </SheetTheme>
            </Kept>
          </SheetOpenContext>
        </Sheet>
      </>
    );
  },
);

const renderDefaultHeader = (props: HeaderProps) => <Header {...props} />;

/** Keeps the last content while the sheet closes, because the caller may already pass nothing. */
const Kept = memo(
  ({ children }: { open: boolean; children: ReactNode }) => children,
  (_, { open }) => !open,
);

/**
 * Mounted when the sheet opens, so that the back button closes the sheet opened last. Not a part of the
 * content, which phones draw a little later.
 */
const BackPress = ({ onBack }: { onBack?: () => void }) => {
  useAndroidBackHandler(() => {
    onBack?.();
    return true;
  });
  useLayer(() => onBack?.());
  return null;
};

/** Counts how often the sheet was opened. As a `key`, it mounts the content anew each time. */
const useVisit = (open: boolean) => {
  const [visit, setVisit] = useState({ open, count: 0 });
  if (open !== visit.open) setVisit({ open, count: visit.count + Number(open) });
  return visit.count;
};

/** Closes the keyboard when the sheet opens or closes, and gives haptic feedback when it opens. */
const useOpeningFeedback = (open: boolean) => {
  const triggerHapticEffect = useContext(HapticContext);
  const known = useRef(false);
  useEffect(() => {
    if (known.current === open) return;
    known.current = open;
    Keyboard.dismiss();
    if (open) triggerHapticEffect();
  }, [open, triggerHapticEffect]);
};

const styles = RStyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    width: '100%',
    maxWidth: TABLET_MAX_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: 16,
    // Otherwise the content would cover the lower edge of the close button's outline.
    zIndex: 1,
  },
});
