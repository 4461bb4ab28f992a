import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, px2dp, Touchable, useTheme } from '@korvane/ui-kit';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { FullScreenModal } from '../../../controls/FullScreenModal';
import { SvgContainer } from '../../../controls/SvgContainer';
import { TEST_IDS } from '../../../test-ids';
import type { MediaItem } from '../media-item';
import { Dots } from './Dots';
import { Page } from './Page';
import { TouchArea } from './TouchArea';
import { useImagePager } from './use-image-pager';
import { fitPictureInto } from './zoom';

type Props = {
  attachments: readonly MediaItem[];
  /** The index of the picture that is shown first. */
  index: number;
  onClose: () => void;
};

const MARGIN = 32;
const PICTURE_HEIGHT = px2dp(500);
const SWIPE_DOWN_THRESHOLD = 130;
const ZOOM_STEP = 1.5;

/** A post's pictures in full screen. They can be swiped and enlarged; swiping down closes them. */
export const Preview = ({ attachments, index: firstIndex, onClose }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const styles = useStyles();
  const screen = useWindowDimensions();
  const count = attachments.length;
  // A phone in landscape format is lower than a picture.
  const height = Math.min(PICTURE_HEIGHT, screen.height);
  const frame = { width: screen.width - MARGIN, height };
  const pager = useImagePager({
    count,
    firstIndex,
    screen,
    getPictureSize: (index) => {
      const { width = 0, height = 0 } = attachments[index]?.thumbnail?.small ?? {};
      return fitPictureInto(frame, { width, height });
    },
    swipeDownThreshold: SWIPE_DOWN_THRESHOLD,
    onSwipeDown: onClose,
  });
  const { dropped, index, onTouch, onZoom, turned, turnTo, zoom } = pager;

  const keys: Record<string, (() => void) | undefined> = {
    ArrowLeft: () => turnTo(index - 1),
    ArrowRight: () => turnTo(index + 1),
    Home: () => turnTo(0),
    End: () => turnTo(count - 1),
    '+': () => onZoom(ZOOM_STEP),
    '-': () => onZoom(1 / ZOOM_STEP),
  };
  const handleKey = (key: string) => {
    keys[key]?.();
    return key in keys;
  };

  const shadeStyle = useAnimatedStyle(() => ({
    opacity: 1 - Math.min(Math.abs(dropped.get()) / screen.height, 1),
  }));
  const rowStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: -turned.get() * screen.width }, { translateY: dropped.get() }],
  }));
  const label = t('activities:image_number', { number: index + 1 });
  return (
    <FullScreenModal label={label} onBack={onClose} onKey={handleKey}>
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: palette.modalOverlay }, shadeStyle]}
      />
      <TouchArea
        count={count}
        index={index}
        label={label}
        onStep={(step) => turnTo(index + step)}
        onTouch={onTouch}
        onZoom={onZoom}
      >
        <Animated.View style={[StyleSheet.absoluteFill, rowStyle]}>
          {attachments.map(
            (item, place) =>
              // The pictures beside the visible one are loaded in advance.
              Math.abs(place - index) <= 1 && (
                <Page
                  frame={frame}
                  item={item}
                  key={item.id}
                  left={place * screen.width}
                  zoom={place === index ? zoom : undefined}
                />
              ),
          )}
        </Animated.View>
      </TouchArea>
      <Dots count={count} index={index} onPress={turnTo} />
      <Touchable
        accessibilityLabel={t('shared:close')}
        accessibilityRole="button"
        activeOpacity={1}
        onPress={onClose}
        style={styles.close}
        testID={TEST_IDS.ACTIVITY.PREVIEW_CLOSE}
      >
        <SvgContainer color={palette.legacyButtonPrimaryColor}>
          <XOutlined />
        </SvgContainer>
      </Touchable>
    </FullScreenModal>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  close: {
    position: 'absolute',
    top: 100,
    right: 20,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 6,
    backgroundColor: palette.legacyButtonOutlinedBgColor,
  },
}));
