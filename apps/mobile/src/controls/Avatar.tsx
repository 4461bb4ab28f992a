import { CachedImage, px2dp, useTheme } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';

/** Diameters, in units of the design screen. */
const Size = { BIG: 96, MEDIUM: 80, SMALL: 40, TINY: 32 } as const;

const OUTLINES: Record<number, number> = {
  [Size.BIG]: 5,
  [Size.MEDIUM]: 4,
  [Size.SMALL]: 2,
  [Size.TINY]: 0,
};

type ImageProps = ComponentProps<typeof CachedImage>;
type Props = Omit<ImageProps, 'source'> & {
  /** The URL of the picture. */
  source?: string | null;
  /** Shown for people without a picture. */
  defaultSource?: ImageProps['source'];
  size?: number;
  /** Draws a ring around the picture. Only the sizes above have one. */
  withOutline?: boolean;
};

const AvatarPicture = ({
  source,
  defaultSource,
  size = Size.SMALL,
  withOutline = false,
  style,
  ...props
}: Props) => {
  const { images, palette } = useTheme();
  const outline = withOutline ? px2dp(OUTLINES[size] ?? 0) : 0;
  const diameter = px2dp(size) + outline;
  return (
    <CachedImage
      {...props}
      source={source ? { uri: source } : (defaultSource ?? images.defaultAvatar)}
      style={[
        { width: diameter, height: diameter, borderRadius: diameter, overflow: 'hidden' },
        withOutline && { borderWidth: outline, borderColor: palette.iconBackgroundPrimary },
        style,
      ]}
    />
  );
};

export const Avatar = Object.assign(AvatarPicture, { SIZES: Size });
