import { useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { MediaItem } from '../media-item';
import { ProgressiveImage } from '../ProgressiveImage';
import type { Size, Zoom } from './zoom';

type Props = {
  item: MediaItem;
  frame: Size;
  /** The horizontal position of the page in the row. */
  left: number;
  /** Only set for the visible page. */
  zoom?: { [Part in keyof Zoom]: SharedValue<number> };
};

/** A picture in the centre of the screen. */
export const Page = ({ item, frame, left, zoom }: Props) => {
  const screen = useWindowDimensions();
  const zoomStyle = useAnimatedStyle(() =>
    zoom
      ? {
          transform: [
            { translateX: zoom.x.get() },
            { translateY: zoom.y.get() },
            { scale: zoom.scale.get() },
          ],
        }
      : { transform: [] },
  );
  const { small, big } = item.thumbnail ?? {};
  return (
    <View style={[{ left, width: screen.width, height: screen.height }, CENTRED]}>
      <Animated.View style={zoomStyle}>
        <ProgressiveImage
          resizeMode="contain"
          sourceBig={{ uri: big?.url }}
          sourceSmall={{ uri: small?.url }}
          style={frame}
          withPlaceholderMain={false}
        />
      </Animated.View>
    </View>
  );
};

const CENTRED = {
  position: 'absolute',
  top: 0,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
