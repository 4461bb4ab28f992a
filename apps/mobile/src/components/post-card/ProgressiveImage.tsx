/*
 * Stacks two images: the small one sets the size of the box, and the large one, if it has a URI,
 * fills the same box on top of it. The small one stays mounted underneath.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImageWithPlaceholder, type ImageProps } from './CachedImageWithPlaceholder';

type Source = { uri?: string };

type Props = ImageProps & {
  sourceSmall: Source;
  sourceBig?: Source;
  /**
   * Concerns the small picture only. The large one never gets a placeholder, as that could cover
   * the small one.
   */
  withPlaceholderMain?: boolean;
};

/** Shows a small picture until the large one is loaded. */
export const ProgressiveImage = ({
  sourceSmall,
  sourceBig,
  withPlaceholderMain = true,
  style,
  ...props
}: Props) => (
  <View>
    <CachedImageWithPlaceholder
      {...props}
      source={{ uri: sourceSmall.uri ?? '' }}
      style={style}
      withPlaceholder={withPlaceholderMain}
    />
    {sourceBig?.uri && (
      <CachedImageWithPlaceholder
        {...props}
        source={{ uri: sourceBig.uri }}
        style={[style, StyleSheet.absoluteFill]}
        withPlaceholder={false}
      />
    )}
  </View>
);
