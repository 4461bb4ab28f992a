import { CachedImage, RStyleSheet } from '@korvane/ui-kit';
import { CardFrame } from './CardFrame';
import { SharableCardLoader } from './SharableCardLoader';

type Props = {
  /** Local address of the picture; empty while it is loading. */
  uri: string;
  /** Describes the picture for screen readers. */
  alt?: string;
};

/** A picture that can be shared. */
export const SharableCardPreview = ({ uri, alt }: Props) =>
  uri ? (
    <CardFrame>
      <CachedImage alt={alt} resizeMode="contain" source={{ uri }} style={styles.picture} />
    </CardFrame>
  ) : (
    <SharableCardLoader />
  );

const styles = RStyleSheet.create({ picture: { width: '100%', height: '100%' } });
