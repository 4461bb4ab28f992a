import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { LoadFailed } from '../../../components/LoadFailed';
import { ProfileList } from '../../../components/people/ProfileList';
import { ProfileListSkeleton } from '../../../components/people/ProfileListSkeleton';
import { Divider } from '../../../controls/Divider';
import { Page } from '../../../controls/Page';
import { makeScreen } from '../../../navigation/make-screen';
import { useProfileRecomendations } from './use-profile-recomendations';

const ProfileRecommendations = () => {
  const { t } = useTranslation();
  const { data, error, fetchMoreData, isInitialLoading, refetch, retryPage } =
    useProfileRecomendations();
  return (
    <Page hasNavigation>
      <Typography.Headline color="secondary" size="medium" style={styles.heading}>
        {t('shared:suggested_all')}
      </Typography.Headline>
      <Divider size={Divider.SIZES.BIG} />
      {isInitialLoading ? (
        <View style={styles.skeleton}>
          <ProfileListSkeleton />
        </View>
      ) : (
        <ProfileList
          contentContainerStyle={styles.list}
          data={data}
          ListEmptyComponent={
            error ? (
              <LoadFailed onRetry={refetch} />
            ) : (
              <Typography>{t('shared:suggested_no_results')}</Typography>
            )
          }
          onEndReached={fetchMoreData}
          onRetryPage={retryPage}
          showMenu={false}
        />
      )}
    </Page>
  );
};

const styles = RStyleSheet.create({
  heading: { paddingHorizontal: 15, paddingVertical: 10 },
  skeleton: { flex: 1, paddingTop: 16 },
  list: { padding: 16, paddingBottom: 0 },
});

export const ProfileRecommendationsScreen = makeScreen(ProfileRecommendations);
