/*
 * Draws a source as a tile that shows either its large logo or its name. The name appears if there
 * is no image, and also while the source is processing, together with a spinner. A logo has no
 * text that a screen reader could read, so the tile carries the name as its label.
 */
import { CachedImage, RStyleSheet, Spinner, Typography } from '@korvane/ui-kit';
import { useSafeImageSrc } from '@korvane/utils';
import { useImageBucketUri } from '../../../hooks/use-image-bucket-uri';
import { TEST_IDS } from '../../../test-ids';
import type { SourceItemProps } from './ListItem';
import { Tile } from './Tile';

/** One of the most popular sources. */
export const PopularListItem = ({
  slug,
  name,
  processing = false,
  style,
  onSelect,
}: SourceItemProps) => {
  const { src, onError } = useSafeImageSrc(useImageBucketUri(slug, 'largeLogo'));
  return (
    <Tile
      accessibilityState={{ busy: processing }}
      aria-label={name}
      onPress={onSelect}
      style={style}
      testID={TEST_IDS.BROKER_SELECTION.BROKER}
    >
      {src && !processing ? (
        <CachedImage
          onError={onError}
          recyclingKey={src}
          resizeMode="contain"
          source={{ uri: src }}
          style={styles.logo}
        />
      ) : (
        <Typography.Headline align="center" size="medium" style={styles.name}>
          {name}
        </Typography.Headline>
      )}
      {processing && <Spinner style={styles.spinner} />}
    </Tile>
  );
};

/**
 * The spinner is positioned absolutely, so the name stays centred in the tile when it appears.
 */
const styles = RStyleSheet.create({
  logo: { width: '50%', height: '100%' },
  name: { paddingHorizontal: 12 },
  spinner: { position: 'absolute', bottom: 16 },
});
