import { CachedImage, RStyleSheet, useTheme } from '@korvane/ui-kit';
import { useSafeImageSrc } from '@korvane/utils';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { Logo, type LogoSize } from './Logo';
import type { LogoSource } from './use-instrument';

type Props = {
  source: LogoSource;
  size?: LogoSize;
  style?: StyleProp<ViewStyle>;
  classes?: { container?: StyleProp<ViewStyle>; logo?: StyleProp<ImageStyle> };
};

/** An instrument's logo; without one, or when it can't be loaded, a picture that fits them all. */
export const SecurityLogo = ({ source, size, style, classes }: Props) => {
  const { images } = useTheme();
  const address = typeof source === 'string' ? source : '';
  const { src, onError } = useSafeImageSrc(address);
  const picture = typeof source === 'string' ? src && { uri: src } : source;
  return (
    <Logo size={size} style={[classes?.container, style]}>
      <CachedImage
        // Its name stands beside it.
        alt=""
        onError={onError}
        // In a list whose rows are used again, nobody shows another one's logo.
        recyclingKey={address}
        source={picture || images.instrument.default}
        style={[styles.logo, classes?.logo]}
      />
    </Logo>
  );
};

const styles = RStyleSheet.create({
  logo: { borderRadius: 100, height: '100%', width: '100%' },
});
