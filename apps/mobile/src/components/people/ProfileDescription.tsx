import { RStyleSheet } from '@korvane/ui-kit';
import { stripHTML } from '@korvane/utils';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SCREEN_PADDING } from '../../controls/page-layout';
import { TEST_IDS } from '../../test-ids';
import { MentionableTextContainer } from '../rich-text/MentionableTextContainer';

type Props = {
  description: string;
  /** Controls of a moderator for the text. */
  moderateIcon?: ReactNode;
  /** While the page is refreshing, the text is collapsed again. */
  isRefreshing?: boolean;
};

/** The text that users write about themselves. */
export const ProfileDescription = ({ description, isRefreshing, moderateIcon }: Props) => (
  <View style={styles.block}>
    {moderateIcon && <View style={styles.control}>{moderateIcon}</View>}
    <View testID={TEST_IDS.PROFILE_SCREEN.DESCRIPTION}>
      <MentionableTextContainer
        contentPadding={SCREEN_PADDING}
        description={stripHTML(description)}
        isReCollapseNeed={isRefreshing}
        numberOfLines={3}
        size="large"
      />
    </View>
  </View>
);

const styles = RStyleSheet.create({
  block: { marginTop: 16 },
  control: { position: 'absolute', top: -30, right: 0, zIndex: 1 },
});
