import { isPreviewLinkSuccess } from '@korvane/activities';
import { RStyleSheet } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PreviewLink } from './PreviewLink';
import type { PostBodyRecord } from './post-types';

export type PreviewResult = NonNullable<PostBodyRecord['preview_links']>['results'][number];

type Props = {
  links: readonly PreviewResult[];
  style?: StyleProp<ViewStyle>;
  /** Offers to take a link out, by its address. */
  onRemove?: (url: string) => void;
  disabled?: boolean;
};

/** The pages that a post links to, as far as they could be read. */
export const PreviewLinks = ({ links, style, ...card }: Props) => (
  <View style={[styles.cards, style]}>
    {links.filter(isPreviewLinkSuccess).map((link) => (
      <PreviewLink {...card} key={link.url} link={link} />
    ))}
  </View>
);

const styles = RStyleSheet.create({ cards: { rowGap: 10 } });
