/*
 * Renders the previews that the hook returns and hands its remove function on; with an empty list
 * the expression is false, which React renders as nothing.
 */
import { RStyleSheet } from '@korvane/ui-kit';
import { PreviewLinks } from '../../../components/post-card/PreviewLinks';
import { useManagePreviewLinks } from './use-manage-preview-links';

/** A preview of the first link in the text. */
export const ManagePreviewLinks = () => {
  const { links, remove } = useManagePreviewLinks();
  return (
    links.length > 0 && (
      <PreviewLinks disabled links={links} onRemove={remove} style={styles.links} />
    )
  );
};

const styles = RStyleSheet.create({ links: { marginTop: 10 } });
