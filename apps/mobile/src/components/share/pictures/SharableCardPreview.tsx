import { CachedImage, RStyleSheet } from '@korvane/ui-kit';
import { CardFrame } from './CardFrame';
import { SharableCardLoader } from './SharableCardLoader';

type Props = {
  /** Where the picture lies on this device; empty while there is none. */
  uri: string;
  /** What is seen on it, for those who don't see it. */
  alt?: string;
};

/** One picture to share. */
export const SharableCardPreview = ({ uri, alt }: Props) =>
  uri ? (
    <CardFrame>
      <CachedImage alt={alt} resizeMode="contain" source={{ uri }} style={styles.picture} />
    </CardFrame>
  ) : (
    <SharableCardLoader />
  );

const styles = RStyleSheet.create({ picture: { width: '100%', height: '100%' } });
