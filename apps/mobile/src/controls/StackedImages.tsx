import { CachedImage, RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import type { ComponentProps, ComponentType } from 'react';
import {
  type ImageProps,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { getStackedLayout } from './stacked-layout';
import { useLayout } from './use-layout';

type StackedImage = {
  id: string | number;
  source: ImageProps['source'];
  imageStyle?: StyleProp<ImageStyle>;
  /** The style of the picture's frame. */
  style?: StyleProp<ViewStyle>;
};

type Props = {
  /** From left to right. */
  images: readonly StackedImage[];
  /** The size of each picture, in device units. */
  size?: number;
  offset?: number;
  count?: number;
  classes?: {
    container?: StyleProp<ViewStyle>;
    content?: StyleProp<ViewStyle>;
    image?: StyleProp<ImageStyle>;
    text?: StyleProp<TextStyle>;
  };
  textProps?: ComponentProps<typeof Typography.Headline>;
  ImageComponent?: ComponentType<Pick<ImageProps, 'resizeMode' | 'source' | 'style'>>;
};

/** Round pictures that overlap, and the number of those that don't fit. */
export const StackedImages = ({
  images,
  size = 34,
  offset = 0.4,
  count,
  classes,
  textProps,
  ImageComponent = CachedImage as ComponentType<object>,
}: Props) => {
  const { palette } = useTheme();
  const [{ width }, handleLayout] = useLayout({ once: true });
  const isMeasured = width > 0;
  const { overlap, shown, hidden, maxWidth } = getStackedLayout({
    size,
    offset,
    total: images.length,
    count,
    width,
  });
  const counter = `+${hidden}`;
  return (
    <View
      onLayout={handleLayout}
      style={[styles.row, { height: size }, isMeasured && { maxWidth }, classes?.container]}
    >
      {(isMeasured || Boolean(count)) && (
        <>
          <View style={[styles.strip, classes?.content]}>
            {images.slice(0, shown).map(({ id, source, imageStyle, style }, index) => (
              <View
                key={id}
                style={[style, { width: size, height: size, marginLeft: index && -overlap }]}
              >
                <ImageComponent
                  resizeMode="cover"
                  source={source}
                  style={[
                    styles.image,
                    classes?.image,
                    { width: size, height: size },
                    imageStyle,
                    { borderColor: palette.widgetOutline },
                  ]}
                />
              </View>
            ))}
          </View>
          {hidden > 0 && (
            <Typography.Headline
              size="small"
              {...textProps}
              style={[styles.counter, classes?.text, textProps?.style]}
            >
              {counter}
            </Typography.Headline>
          )}
        </>
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  strip: { flexDirection: 'row' },
  image: { borderWidth: 2, borderRadius: 50 },
  counter: { marginLeft: 2 },
});
