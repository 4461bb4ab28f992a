import { CachedImage, px2dp } from '@korvane/ui-kit';
import type { Level } from './levels';

type Props = { image: Level['image']; size: number };

/** Smaller where the card leaves less room. */
export const LevelBadge = ({ image, size }: Props) => (
  <CachedImage
    blurRadius={1}
    resizeMode="contain"
    source={image}
    style={{ flexShrink: 1, width: px2dp(size), height: px2dp(size) }}
  />
);
