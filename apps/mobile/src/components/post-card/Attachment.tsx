/*
 * Draws one picture of a post as a tile that can open it, remove it, or both. The tile becomes a
 * button when it has something to open, and a plain view otherwise. The picture's box is derived
 * from the thumbnail's data or from the tile, not from the loaded file, so nothing shifts when
 * loading ends. Other image props pass through to the picture.
 */
import { getRatio, RATIO_VALUE } from '@korvane/activities';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import { Logger, useMountEffect } from '@korvane/utils';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgContainer } from '../../controls/SvgContainer';
import { TEST_IDS } from '../../test-ids';
import { CachedImageWithPlaceholder, type ImageProps } from './CachedImageWithPlaceholder';
import type { MediaItem } from './media-item';

/**
 * `style` is taken out of the image props because here it belongs to the tile; the picture's own
 * style is set inside.
 */
export type AttachmentProps<Item extends MediaItem = MediaItem> = Omit<ImageProps, 'style'> & {
  item: Item;
  style?: StyleProp<ViewStyle>;
  onPress?: (item: Item) => void;
  /** Called by the remove button, with the ID of the picture. */
  onClose?: (id: number) => void;
  /**
   * Turns off `onPress` alone; the remove button still works.
   */
  disabled?: boolean;
  /** Whether the picture keeps its proportions. Otherwise it fills the tile. */
  withRatio?: boolean;
  /** Rendered above the picture. */
  children?: ReactNode;
};

/** A picture as a tile. It has its final size before the picture is loaded. */
export const Attachment = <Item extends MediaItem>({
  item,
  style,
  onPress,
  onClose,
  disabled = false,
  withRatio = true,
  accessibilityLabel,
  children,
  ...image
}: AttachmentProps<Item>) => {
  const { t } = useTranslation();
  // `id` also decides about the remove button: without an ID, or with 0, there is none, even if
  // `onClose` is given.
  const { id, thumbnail } = item;
  const small = thumbnail?.small;
  // Logged on mount rather than during render, so that re-renders don't repeat it. Without a small
  // thumbnail the tile still renders, with its overlay and remove button but no picture.
  useMountEffect(() => {
    if (small) return;
    const message = 'Error getting thumbnails for ActivityMedia';
    Logger.error(message, { activity_media_id: id });
  });

  const isPressable = !disabled && Boolean(onPress);
  // A plain `View` has no button role, so screen readers don't announce a press that would do
  // nothing.
  const Tile = isPressable ? Touchable : View;
  return (
    <Tile
      {...(isPressable && {
        accessibilityLabel,
        accessibilityRole: 'button',
        activeOpacity: 1,
        onPress: () => onPress?.(item),
      })}
      style={[styles.tile, style]}
      testID={TEST_IDS.ACTIVITY.ATTACHMENT}
    >
      {small && (
        <CachedImageWithPlaceholder
          {...image}
          source={{ uri: small.url }}
          style={withRatio ? { width: '100%', aspectRatio: RATIO_VALUE[getRatio(small)] } : FILL}
        />
      )}
      {children}
      {Boolean(id) && onClose && (
        <Touchable
          accessibilityLabel={t('shared:remove')}
          accessibilityRole="button"
          onPress={() => onClose(id)}
          style={styles.close}
          testID={`${TEST_IDS.ACTIVITY.ATTACHMENT}_CLOSE_CTA`}
        >
          <SvgContainer color={CoreColor.WHITE}>
            <XOutlined />
          </SvgContainer>
        </Touchable>
      )}
    </Tile>
  );
};

/**
 * `as const` keeps the percentages as literal types, which the style type requires; a plain
 * `string` wouldn't fit.
 */
const FILL = { width: '100%', height: '100%' } as const;

/**
 * `overflow: 'hidden'` clips the picture and anything drawn above it to the rounded corners.
 */
const styles = RStyleSheet.create({
  tile: { borderRadius: 6, overflow: 'hidden' },
  close: {
    position: 'absolute',
    top: 6,
    right: 6,
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 6,
    backgroundColor: CoreColor.BLACK,
  },
});
