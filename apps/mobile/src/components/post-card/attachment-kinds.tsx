import { RStyleSheet } from '@korvane/ui-kit';
import type { ComponentType } from 'react';
import { DashboardMention, getDashboard } from './DashboardMention';
import { MediaAttachments } from './MediaAttachments';
import { PreviewLinks } from './PreviewLinks';
import type { PostBodyRecord } from './post-types';
import { TransactionView } from './TransactionView';

type Props = { activity: PostBodyRecord };

interface Kind {
  kind: string;
  isPresent: (activity: PostBodyRecord) => boolean;
  Content: ComponentType<Props>;
}

/** The number of visible pictures. The last one opens the others. */
const MAX_PICTURES = 4;

/** The kinds of attachments below a post's text, in their order. */
export const ATTACHMENT_KINDS: readonly Kind[] = [
  {
    kind: 'dashboard',
    isPresent: ({ data }) => Boolean(getDashboard(data)),
    Content: ({ activity }) => <DashboardMention dashboard={getDashboard(activity.data)} />,
  },
  {
    kind: 'transaction',
    isPresent: ({ transaction }) => Boolean(transaction),
    Content: ({ activity: { transaction } }) =>
      transaction && <TransactionView style={styles.transaction} transaction={transaction} />,
  },
  {
    kind: 'links',
    isPresent: ({ preview_links }) => Boolean(preview_links?.results.length),
    Content: ({ activity: { preview_links } }) => (
      <PreviewLinks links={preview_links?.results ?? []} style={styles.links} />
    ),
  },
  {
    kind: 'media',
    isPresent: ({ media }) => Boolean(media?.length),
    Content: ({ activity: { media } }) => (
      <MediaAttachments attachments={media ?? []} maxAttachments={MAX_PICTURES} />
    ),
  },
];

const styles = RStyleSheet.create({
  transaction: { marginTop: 8 },
  links: { marginTop: 10 },
});
