import { type ComponentProps, memo, useState } from 'react';
import { makeLazyComponent } from '../../navigation/make-lazy-component';
import { Attachments } from './Attachments';
import { AttachmentsOverlay } from './AttachmentsOverlay';
import type { MediaItem } from './media-item';

const LazyPreview = makeLazyComponent(async () => {
  const { Preview } = await import('./viewer/Preview');
  return Preview;
});

type Props = Omit<
  ComponentProps<typeof Attachments>,
  'attachments' | 'lastItemOverlay' | 'onPress'
> & {
  attachments: readonly MediaItem[];
  /** The number of visible tiles. The last one shows how many pictures are hidden. */
  maxAttachments?: number;
};

/** The pictures of a post as tiles. A press on one opens the viewer with all of them. */
export const MediaAttachments = memo(({ attachments, maxAttachments, ...tiles }: Props) => {
  const [selected, setSelected] = useState<MediaItem | null>(null);
  const shown = attachments.slice(0, maxAttachments);
  const hidden = attachments.length - shown.length;
  return (
    <>
      <Attachments
        {...tiles}
        attachments={shown}
        lastItemOverlay={hidden > 0 && <AttachmentsOverlay count={hidden} />}
        onPress={setSelected}
      />
      {selected && (
        <LazyPreview
          attachments={attachments}
          index={attachments.findIndex(({ id }) => id === selected.id)}
          onClose={() => setSelected(null)}
        />
      )}
    </>
  );
});
