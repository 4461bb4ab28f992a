import { IS_IOS } from '@korvane/platform';
import { Image, type ImageProps } from 'expo-image';
import type { ImageSourcePropType } from 'react-native';

const CONTENT_FITS = { cover: 'cover', contain: 'contain', stretch: 'fill' } as const;

type Props = Omit<ImageProps, 'contentFit' | 'resizeMode' | 'source'> & {
  source?: ImageSourcePropType;
  resizeMode?: keyof typeof CONTENT_FITS;
};

/**
 * Shows a picture from a URL or from the application's files. Screen readers only read it if it has
 * an `alt`.
 */
export const CachedImage = ({ alt = '', resizeMode = 'cover', source, ...props }: Props) => (
  <Image
    // In browsers, the library ignores `alt`.
    accessibilityLabel={alt}
    // Android reads it in any case, and would stop at it inside of a button.
    accessible={IS_IOS && alt !== ''}
    contentFit={CONTENT_FITS[resizeMode]}
    source={source as ImageProps['source']}
    {...props}
  />
);
