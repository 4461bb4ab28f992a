import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { capitalize } from 'es-toolkit/string';
import { memo, type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, type StyleProp, View, type ViewStyle } from 'react-native';
import { triggerHapticEffect } from '../../store/haptic';
import { TEST_IDS } from '../../test-ids';
import { TABLET_MAX_WIDTH } from '../../utils/app-constants';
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
  /** The person wants it closed; the owner then clears `open`. */
  onClose?: () => void;
  title?: string;
  /** The text of the button that closes the sheet. */
  buttonText?: string;
  withCloseButton?: boolean;
  /** Stands in for the title and the button; nothing, and the sheet has no header. */
  renderHeader?: (props: HeaderProps) => ReactNode;
  /** What to choose from, where the sheet holds nothing else. */
  options?: readonly SheetOption[];
  /** The children are options, too. */
  isMenu?: boolean;
  /** The sheet is this high, whatever it holds. */
  maxHeight?: SheetProps['height'];
  classes?: { [Part in 'sheet' | 'header' | 'content']?: StyleProp<ViewStyle> };
  children?: ReactNode;
};

/** A panel that rises from below the screen, over everything else, and says what it is about. */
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
      <Sheet
        {...sheet}
        backgroundStyle={classes?.sheet}
        height={maxHeight}
        label={heading}
        onDismiss={onDismiss}
        open={open}
      >
        {open && <BackPress onBack={onClose} />}
        <SheetOpenContext value={open}>
          <Kept key={visit} open={open}>
            <SheetTheme>
              <View
                accessibilityState={{ expanded: true }}
                style={styles.area}
                testID={TEST_IDS.BOTTOM_SHEET.INDEX}
              >
                {header && <View style={[styles.header, classes?.header]}>{header}</View>}
                <ContentWrapper classes={classes} isMenu={isMenu ?? children === undefined}>
                  {children === undefined ? <DefaultContent options={options} /> : children}
                </ContentWrapper>
              </View>
            </SheetTheme>
          </Kept>
        </SheetOpenContext>
      </Sheet>
    );
  },
);

const renderDefaultHeader = (props: HeaderProps) => <Header {...props} />;

/** On its way out a sheet shows what it held last; its owner may have nothing left to show. */
const Kept = memo(
  ({ children }: { open: boolean; children: ReactNode }) => children,
  (_, { open }) => !open,
);

/** Comes with the opening of a sheet, so that the latest sheet answers first. */
const BackPress = ({ onBack }: { onBack?: () => void }) => {
  useAndroidBackHandler(() => {
    onBack?.();
    return true;
  });
  return null;
};

/** Counts how often the sheet was opened; each time its content begins anew. */
const useVisit = (open: boolean) => {
  const [visit, setVisit] = useState({ open, count: 0 });
  if (open !== visit.open) setVisit({ open, count: visit.count + Number(open) });
  return visit.count;
};

/** The keyboard leaves before a sheet comes or goes, and a finger feels it come. */
const useOpeningFeedback = (open: boolean) => {
  const known = useRef(false);
  useEffect(() => {
    if (known.current === open) return;
    known.current = open;
    Keyboard.dismiss();
    if (open) triggerHapticEffect();
  }, [open]);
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
  },
});
