import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { CachedImageWithPlaceholder } from '../../../../components/post-card/CachedImageWithPlaceholder';
import type { Gif } from './search-gifs';

type Props = Gif & {
  /** Gets the URL of the GIF in full size. */
  onSelect: (address: string) => void;
  testID?: string;
};

/** The width of the service's previews, for pictures without one. */
const PREVIEW_WIDTH = 200;

export const GifGalleryItem = ({ images, onSelect, testID }: Props) => {
  const { t } = useTranslation();
  const { height, url, width = PREVIEW_WIDTH } = images.fixed_width_downsampled;
  return (
    <Touchable
      accessibilityRole="button"
      aria-label={t('activities:add_gif')}
      onPress={() => onSelect(images.original.url)}
      style={styles.item}
      testID={testID}
    >
      <CachedImageWithPlaceholder
        source={{ uri: url }}
        style={[styles.picture, { aspectRatio: Number(width) / Number(height) || 1 }]}
      />
    </Touchable>
  );
};

const styles = RStyleSheet.create({
  item: { marginBottom: 8 },
  picture: { width: '100%', borderRadius: 6 },
});
