/*
 * Shows who has reacted, in one tab per route from getReactionRoutes. The selected tab is held as
 * a key and converted to an index for TabView, and a swipe or press converts the new index back to
 * a key. Each scene passes its key to ReactionProfiles, which loads the matching members.
 */
import { ALL_REACTIONS } from '@korvane/activities';
import type { CommunityEntity } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { useState } from 'react';
import { View } from 'react-native';
import { Reaction } from '../../components/reactions/Reaction';
import { TabView } from '../../controls/TabView/TabView';
import { TextWidthTabBar } from '../../controls/TabView/TextWidthTabBar';
import type { TabLabelProps } from '../../controls/TabView/tabs';
import { ReactionProfiles } from './ReactionProfiles';
import { getReactionRoutes, type ReactionRoute } from './reaction-routes';
import type { ReactionsEntity } from './use-reactions-entity-query';

type Props = {
  entity: ReactionsEntity;
  entityType: CommunityEntity;
  /** The initially selected tab. */
  reactionType?: string;
};

/** A tab for all reactions, and one for each kind. */
export const DetailedReactions = ({ entity, entityType, reactionType = ALL_REACTIONS }: Props) => {
  const { t } = useTranslation();
  const routes = getReactionRoutes(entity.reactions);
  // Stores the selected tab by its key, because its index may change when the reactions do.
  const [asked, setAsked] = useState(reactionType);
  // The tab on display. It starts with the requested one and then follows the user.
  const [key, setKey] = useState(reactionType);
  // Adopts a changed prop during rendering, so React renders again before the old tab can be seen.
  // Comparing with the last requested value, not with key, keeps the user's own choice until the
  // prop really changes.
  if (asked !== reactionType) {
    setAsked(reactionType);
    setKey(reactionType);
  }
  // findIndex returns -1 when the key has no route, for instance after the last reaction of a kind
  // is gone. Math.max turns that into 0, the first tab.
  const index = Math.max(
    routes.findIndex((route) => route.key === key),
    0,
  );
  // TabView needs at least one route for its index to point at.
  if (routes.length === 0) {
    return (
      <Typography.Headline align="center" color="secondary" size="medium" style={styles.empty}>
        {t('shared:no_results')}
      </Typography.Headline>
    );
  }
  return (
    <TabView
      keyboardDismissMode="on-drag"
      navigationState={{ index, routes }}
      onIndexChange={(next) => setKey(routes[next]?.key ?? ALL_REACTIONS)}
      renderLabel={renderLabel}
      renderScene={({ route }) => (
        <ReactionProfiles activeReaction={route.key} entity={entity} entityType={entityType} />
      )}
      TabBarComponent={TextWidthTabBar}
    />
  );
};

/**
 * Wraps Label in an element so that its hooks belong to a component of their own and not to
 * whatever calls renderLabel.
 */
const renderLabel = (props: TabLabelProps<ReactionRoute>) => <Label {...props} />;

const Label = ({ route: { key, count }, focused, color }: TabLabelProps<ReactionRoute>) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  // The tab for all reactions has a text and no count.
  if (key === ALL_REACTIONS) {
    return (
      <Typography.Headline size="medium" style={{ color }}>
        {t('activities:all_reactions')}
      </Typography.Headline>
    );
  }
  // The reaction takes the tab's colour only while focused and is secondary otherwise, whereas the
  // count uses the given colour in both cases.
  return (
    <View style={styles.label}>
      <Reaction
        size="medium"
        style={{ color: focused ? color : palette.textSecondary }}
        type={key}
      />
      <Typography.Headline size="medium" style={[styles.count, { color }]}>
        {count}
      </Typography.Headline>
    </View>
  );
};

const styles = RStyleSheet.create({
  empty: { marginTop: 30 },
  label: { flexDirection: 'row', alignItems: 'center' },
  count: { marginLeft: 4 },
});
