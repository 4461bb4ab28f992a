import { Image, type ImageProps } from 'expo-image';
import type { ImageSourcePropType } from 'react-native';

const CONTENT_FITS = { cover: 'cover', contain: 'contain', stretch: 'fill' } as const;

type Props = Omit<ImageProps, 'contentFit' | 'resizeMode' | 'source'> & {
  source?: ImageSourcePropType;
  resizeMode?: keyof typeof CONTENT_FITS;
};

/** A picture from an address, or one shipped with the application; read out only with an `alt`. */
export const CachedImage = ({ alt = '', resizeMode = 'cover', source, ...props }: Props) => (
  <Image
    // The library's browser side leaves `alt` out.
    accessibilityLabel={alt}
    contentFit={CONTENT_FITS[resizeMode]}
    source={source as ImageProps['source']}
    {...props}
  />
);
