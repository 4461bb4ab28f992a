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

/** An instrument's logo, or a default image if there is none or it can't be loaded. */
export const SecurityLogo = ({ source, size, style, classes }: Props) => {
  const { images } = useTheme();
  const address = typeof source === 'string' ? source : '';
  const { src, onError } = useSafeImageSrc(address);
  const picture = typeof source === 'string' ? src && { uri: src } : source;
  return (
    <Logo size={size} style={[classes?.container, style]}>
      <CachedImage
        // Empty, because the name is shown beside it.
        alt=""
        onError={onError}
        // Prevents a recycled row from briefly showing the previous logo.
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
