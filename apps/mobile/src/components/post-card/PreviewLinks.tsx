import { isPreviewLinkSuccess } from '@korvane/activities';
import { RStyleSheet } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PreviewLink } from './PreviewLink';
import type { PostBodyRecord } from './post-types';

export type PreviewResult = NonNullable<PostBodyRecord['preview_links']>['results'][number];

type Props = {
  links: readonly PreviewResult[];
  style?: StyleProp<ViewStyle>;
  /** Called by the remove button, with the URL of the link. */
  onRemove?: (url: string) => void;
  disabled?: boolean;
};

/** Previews of the pages that a post links to. Failed previews are left out. */
export const PreviewLinks = ({ links, style, ...card }: Props) => (
  <View style={[styles.cards, style]}>
    {links.filter(isPreviewLinkSuccess).map((link) => (
      <PreviewLink {...card} key={link.url} link={link} />
    ))}
  </View>
);

const styles = RStyleSheet.create({ cards: { rowGap: 10 } });
