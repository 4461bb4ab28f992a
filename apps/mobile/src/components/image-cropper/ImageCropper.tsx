/*
 * Shows a picture behind a round hole and lets the user choose the square part around it. The
 * state is the picture's size and the selected square, both in pixels of the picture; what the
 * screen shows is derived from them at each render. Gestures, keys and zoom buttons all go through
 * `change`, which stores the square that `moveCut` returns. Loading the picture sets its size and
 * starts the selection afresh, and until then the user can't confirm.
 */
import type { PicturePart } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import {
  browserStyle,
  CachedImage,
  px2dp,
  RStyleSheet,
  type SvgContainerProps,
  Touchable,
  Typography,
} from '@korvane/ui-kit';
import { MinusOutlined } from '@korvane/ui-kit/icons/MinusOutlined';
import { PlusOutlined } from '@korvane/ui-kit/icons/PlusOutlined';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullScreenModal } from '../../controls/FullScreenModal';
import { SvgContainer } from '../../controls/SvgContainer';
import { getFirstCut, getPart, moveCut } from './cut';
import { useCutGestures } from './use-cut-gestures';

type Props = {
  path: string;
  onCancel: () => void;
  /**
   * Gets fractions of the picture's size, not pixels: x 0.25, y 0, width 0.5 and height 1 for the
   * first selection in a picture of 400 by 200.
   */
  onChoose: (part: PicturePart) => void;
  /** Called if the picture can't be loaded. */
  onFail: () => void;
};

/** Size to use until the picture has loaded. */
const UNKNOWN = { width: 1, height: 1 };

/**
 * A fraction of the selected side, so a key moves the picture equally far on the screen at any
 * zoom.
 */
const STEP = 0.1;
/**
 * Dividing by it undoes a step: a side of 200 pixels becomes 160, then 200 again.
 */
const ZOOM = 1.25;

/** How each key moves the selection or zooms the picture. */
const KEYS: Record<string, { x?: number; y?: number; zoom?: number }> = {
  ArrowLeft: { x: -STEP },
  ArrowRight: { x: STEP },
  ArrowUp: { y: -STEP },
  ArrowDown: { y: STEP },
  '+': { zoom: ZOOM },
  '-': { zoom: 1 / ZOOM },
};

/** Lets the user move and zoom a picture behind a circle to choose a part of it. */
export const ImageCropper = ({ path, onCancel, onChoose, onFail }: Props) => {
  const { t } = useTranslation();
  const window = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  // Side of the visible square. The safe areas and both bars must fit above and below it, so in a
  // wide window the height decides.
  const frame = Math.min(window.width, window.height - top - bottom - 2 * px2dp(BAR_HEIGHT));
  const [picture, setPicture] = useState(UNKNOWN);
  const [cut, setCut] = useState(getFirstCut(picture));
  // Starts from the former selection, so that several changes before the next render add up.
  const change = (by: Parameters<typeof moveCut>[2]) =>
    setCut((former) => moveCut(picture, former, by));
  const gestures = useCutGestures(frame, change);
  // Screen units per pixel of the picture. If a picture of 400 by 200 has its first side of 200 in
  // a frame of 300, this is 1.5. The picture is then drawn 600 by 300, with `left` at 150 - 200 *
  // 1.5 = -150, which puts the centre of the selection in the middle of the frame.
  const scale = frame / cut.side;

  return (
    <FullScreenModal
      label={t('camera_roll:edit_image')}
      onBack={onCancel}
      onKey={(key) => {
        const by = KEYS[key];
        if (by) change(by);
        return Boolean(by);
      }}
    >
      <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.bar}>
          <BarButton onPress={onCancel} testID="IMAGE_CROPPER_CANCEL_BUTTON">
            {t('shared:cancel')}
          </BarButton>
          <Typography size="large" style={styles.white} weight="bold">
            {t('camera_roll:edit_image')}
          </Typography>
          <BarButton
            disabled={picture === UNKNOWN}
            onPress={() => onChoose(getPart(picture, cut))}
            testID="IMAGE_CROPPER_USE_BUTTON"
          >
            {t('camera_roll:use_image')}
          </BarButton>
        </View>
        <View {...gestures} style={[styles.frame, { width: frame, height: frame }]}>
          <CachedImage
            onError={onFail}
            onLoad={({ source: { width, height } }) => {
              // Phones load the picture again whenever it was moved or zoomed.
              if (picture !== UNKNOWN) return;
              setPicture({ width, height });
              // Needs the new size itself, because `picture` is still the placeholder in this
              // render. Also discards what keys or gestures did to the placeholder's selection.
              setCut(getFirstCut({ width, height }));
            }}
            resizeMode="stretch"
            source={{ uri: path }}
            style={{
              position: 'absolute',
              left: frame / 2 - cut.x * scale,
              top: frame / 2 - cut.y * scale,
              width: picture.width * scale,
              height: picture.height * scale,
            }}
            testID="IMAGE_CROPPER_PICTURE"
          />
          <View
            style={[
              styles.shade,
              { inset: -frame / 2, borderWidth: frame / 2, borderRadius: frame },
            ]}
          />
        </View>
        <View style={styles.bar}>
          <ZoomButton label={t('camera_roll:zoom_out')} onPress={() => change({ zoom: 1 / ZOOM })}>
            <MinusOutlined />
          </ZoomButton>
          <ZoomButton
            label={t('camera_roll:zoom_in')}
            onPress={() => change({ zoom: ZOOM })}
            testID="IMAGE_CROPPER_ZOOM_IN_BUTTON"
          >
            <PlusOutlined />
          </ZoomButton>
        </View>
      </View>
    </FullScreenModal>
  );
};

type ButtonProps = {
  onPress: () => void;
  children: string;
  disabled?: boolean;
  testID?: string;
};

const BarButton = ({ children, ...props }: ButtonProps) => (
  <Touchable accessibilityRole="button" hitSlop={12} {...props}>
    <Typography size="medium" style={styles.white} weight="bold">
      {children}
    </Typography>
  </Touchable>
);

type ZoomButtonProps = {
  label: string;
  onPress: () => void;
  children: SvgContainerProps['children'];
  testID?: string;
};

const ZoomButton = ({ label, children, ...props }: ZoomButtonProps) => (
  <Touchable accessibilityRole="button" aria-label={label} style={styles.zoom} {...props}>
    <SvgContainer color="white">{children}</SvgContainer>
  </Touchable>
);

const BAR_HEIGHT = 64;

/**
 * For a frame of 300, the shade is a box of 600 with a border of 150 and a radius of 300. That
 * leaves a round hole 300 wide, and the frame's `overflow` hides what extends beyond it.
 */
const styles = RStyleSheet.create({
  screen: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: 'black',
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    maxWidth: 570,
    height: BAR_HEIGHT,
    paddingHorizontal: 16,
  },
  white: { color: 'white' },
  frame: browserStyle({
    overflow: 'hidden',
    cursor: 'grab',
    touchAction: 'none',
    userSelect: 'none',
  }),
  // A border so thick that it covers everything outside the circle. It also receives the touches,
  // because a browser would drag the picture itself out of the page.
  shade: { position: 'absolute', borderColor: 'rgba(0, 0, 0, 0.6)' },
  zoom: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
});
