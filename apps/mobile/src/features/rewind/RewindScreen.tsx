import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { PicturesToShare } from '../../components/share/pictures/PicturesToShare';
import { makeScreen } from '../../navigation/make-screen';
import { RewindLoading } from './loading/RewindLoading';
import type { ReviewPeriod } from './review-period';
import { usePictureTexts } from './use-picture-texts';
import { useRewindCardsList } from './use-rewind-cards';

/** Shows the pictures of the yearly review. */
const Rewind = ({ startDate, endDate }: ReviewPeriod) => {
  const { t } = useTranslation();
  const getText = usePictureTexts({ startDate, endDate });
  const { list: cards, loading, error, progress } = useRewindCardsList({ startDate, endDate });
  if (loading || error) return <RewindLoading error={error} progress={progress} />;
  if (cards.length === 0) {
    return (
      <View style={styles.nothing}>
        <Typography.Headline align="center" size="large">
          {t('rewind:nothing_yet')}
        </Typography.Headline>
      </View>
    );
  }
  return (
    <PicturesToShare
      buttonText={t('rewind:page_share')}
      getName={getText}
      getSharableCard={(kind) => `card_${kind}`}
      pictures={cards}
      source="rewind"
      title={t('rewind:share_image_title')}
    />
  );
};

const styles = RStyleSheet.create({
  nothing: { flex: 1, justifyContent: 'center', padding: 24 },
});

export const RewindScreen = makeScreen(Rewind);
