/*
 * Splits the pictures into rows of two and draws each as an `Attachment`, passing the shared tile
 * props on. Five pictures give rows of 2, 2 and 1, and the last one fills its row's width.
 */
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { chunk } from 'es-toolkit/array';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Attachment, type AttachmentProps } from './Attachment';
import type { MediaItem } from './media-item';

type Props<Item extends MediaItem> = Omit<
  AttachmentProps<Item>,
  'item' | 'style' | 'withRatio' | 'children'
> & {
  attachments: readonly Item[];
  /** Rendered above the last picture. */
  lastItemOverlay?: ReactNode;
};

/** A grid of pictures with two columns. A single picture keeps its proportions. */
export const Attachments = <Item extends MediaItem>({
  attachments,
  lastItemOverlay,
  ...tile
}: Props<Item>) => {
  // Labels count through the whole list, not the row: the first picture of the second row is
  // number 3.
  const { t } = useTranslation();
  // A lone picture gets its height from its proportions; with two or more, tiles are 150 high so
  // that rows line up.
  const isAlone = attachments.length === 1;
  return chunk([...attachments], 2).map((row) => (
    <View key={row[0]?.id} style={styles.row}>
      {row.map((item) => (
        <Attachment
          {...tile}
          accessibilityLabel={t('activities:image_number', {
            number: attachments.indexOf(item) + 1,
          })}
          item={item}
          key={item.id}
          style={[styles.tile, !isAlone && styles.oneOfMany]}
          withRatio={isAlone}
        >
          {item === attachments.at(-1) && lastItemOverlay}
        </Attachment>
      ))}
    </View>
  ));
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', columnGap: 10, marginTop: 10 },
  tile: { flex: 1 },
  oneOfMany: { height: 150 },
});
