import { useTranslation } from '@korvane/translations';
import { useTheme } from '@korvane/ui-kit';
import { BookmarkOutlined } from '@korvane/ui-kit/icons/BookmarkOutlined';
import { View } from 'react-native';
import { SvgContainer } from '../../../controls/SvgContainer';
import { UserProfileTabs } from '../profile-tabs';
import { ProfileTabNoData } from './ProfileTabNoData';

type Props = { routeKey: typeof UserProfileTabs.ACTIVITY | typeof UserProfileTabs.BOOKMARK };

/** Shown when a member has no posts, or no bookmarks. */
export const EmptyTabContent = ({ routeKey }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  return (
    <View>
      {routeKey === UserProfileTabs.BOOKMARK && (
        <SvgContainer color={palette.textSecondary} size={32} style={ICON}>
          <BookmarkOutlined />
        </SvgContainer>
      )}
      <ProfileTabNoData subtitle={t(`activities:no_${routeKey}_description`).trim()} />
    </View>
  );
};

const ICON = { alignSelf: 'center', marginTop: 32, marginBottom: -16 } as const;
