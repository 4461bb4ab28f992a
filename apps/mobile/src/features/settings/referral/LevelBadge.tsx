import { CachedImage, px2dp } from '@korvane/ui-kit';
import type { Level } from './levels';

type Props = { image: Level['image']; size: number };

/** The image of a level. It shrinks if the card has less space. */
export const LevelBadge = ({ image, size }: Props) => (
  <CachedImage
    blurRadius={1}
    resizeMode="contain"
    source={image}
    style={{ flexShrink: 1, width: px2dp(size), height: px2dp(size) }}
  />
);
