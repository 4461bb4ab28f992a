import { useTranslation } from '@korvane/translations';
import { PicturesToShare } from '../../../components/share/pictures/PicturesToShare';
import { SharableCardLoader } from '../../../components/share/pictures/SharableCardLoader';
import { ScreenFailed } from '../../../navigation/ScreenFailed';
import { type CardType, usePreviews } from './use-previews';

type Props = {
  /** The UUID of a portfolio, or of the aggregated one. */
  uuid: string;
  type: CardType;
};

/** Shows pictures of a portfolio that can be shared. */
export const ShareImageScreen = ({ uuid, type }: Props) => {
  const { t } = useTranslation();
  const { list: pictures, loading, reload } = usePreviews({ uuid, type });
  const getFallback = () => {
    if (loading) return <SharableCardLoader />;
    return pictures.length === 0 ? <ScreenFailed onRetry={reload} /> : undefined;
  };
  return (
    <PicturesToShare
      buttonText={t(`dashboard:sharing_${type}_cta`)}
      fallback={getFallback()}
      getSharableCard={(_, index) => `${type}_${index + 1}`}
      pictures={pictures}
      source={type}
      title={t(`dashboard:sharing_${type}_title`)}
      uuid={uuid}
    />
  );
};
