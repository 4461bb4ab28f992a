import { useTranslation } from '@korvane/translations';
import { PicturesToShare } from '../../components/share/pictures/PicturesToShare';
import { makeScreen } from '../../navigation/make-screen';
import { RewindLoading } from './loading/RewindLoading';
import type { ReviewPeriod } from './review-period';
import { useRewindCardsList } from './use-rewind-cards';

/** A year in pictures. */
const Rewind = ({ startDate, endDate }: ReviewPeriod) => {
  const { t } = useTranslation();
  const { list: cards, loading, error, progress } = useRewindCardsList({ startDate, endDate });
  if (loading || error) return <RewindLoading error={error} progress={progress} />;
  return (
    <PicturesToShare
      buttonText={t('rewind:page_share')}
      getName={(kind) => t(`rewind:card_${kind.replace('-', '_')}`)}
      getSharableCard={(kind) => `card_${kind}`}
      pictures={cards}
      source="rewind"
      title={t('rewind:share_image_title')}
    />
  );
};

export const RewindScreen = makeScreen(Rewind);
