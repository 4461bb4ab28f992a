import { Image, type ImageProps } from 'expo-image';
import type { ImageSourcePropType } from 'react-native';

const CONTENT_FITS = { cover: 'cover', contain: 'contain', stretch: 'fill' } as const;

type Props = Omit<ImageProps, 'contentFit' | 'resizeMode' | 'source'> & {
  source?: ImageSourcePropType;
  resizeMode?: keyof typeof CONTENT_FITS;
};

/** A picture from an address, or one shipped with the application. */
export const CachedImage = ({ resizeMode = 'cover', source, ...props }: Props) => (
  <Image contentFit={CONTENT_FITS[resizeMode]} source={source as ImageProps['source']} {...props} />
);
