import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { SendOutlined } from '@korvane/ui-kit/icons/SendOutlined';
import { useState } from 'react';
import { Swiper } from '../../components/Swiper';
import { SharableCardLoader } from '../../components/share/pictures/SharableCardLoader';
import { SharableCardPreview } from '../../components/share/pictures/SharableCardPreview';
import { useShareImage } from '../../components/share/pictures/use-share-image';
import { ErrorFallback } from '../../navigation/ErrorFallback';
import { TEST_IDS } from '../../test-ids';
import { Page } from '../../ui-kit/Page';
import { type CardType, usePreviews } from './use-previews';

type Props = {
  /** Of a portfolio, or the name for all as one. */
  uuid: string;
  type: CardType;
};

/** Pictures of a portfolio, to page through and to share one by one. */
export const ShareImageScreen = ({ uuid, type }: Props) => {
  const { t } = useTranslation();
  const [page, setPage] = useState(0);
  const { list: cards, loading, reload } = usePreviews({ uuid, type });
  // The next time there may be fewer.
  const index = Math.max(Math.min(page, cards.length - 1), 0);
  const card = cards[index];
  const title = t(`dashboard:sharing_${type}_title`);
  const share = useShareImage({
    url: card?.base64 ?? '',
    filename: `korvane-${card?.kind}`,
    title,
    sharableCard: `${type}_${index + 1}`,
    source: type,
    uuid,
  });

  const renderCards = () => {
    if (loading) return <SharableCardLoader />;
    if (cards.length === 0) return <ErrorFallback onReload={reload} />;
    return (
      <Swiper containerStyle={styles.pager} index={index} onIndexChanged={setPage}>
        {cards.map(({ kind, uri }) => (
          <SharableCardPreview alt={title} key={kind} uri={uri} />
        ))}
      </Swiper>
    );
  };
  return (
    <Page hasNavigation style={styles.page} testID={TEST_IDS.SCREENS.SHARE_DIVIDENDS_SCREEN}>
      {renderCards()}
      <Button
        disabled={!card || loading}
        iconEnd={<SendOutlined />}
        onPress={share}
        size="large"
        style={styles.button}
        testID={TEST_IDS.DASHBOARD.SHARE_BUTTON}
      >
        {t(`dashboard:sharing_${type}_cta`)}
      </Button>
    </Page>
  );
};

const styles = RStyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 24 },
  // The dots stand above the cards.
  pager: { flexDirection: 'column-reverse' },
  button: { height: 48, marginTop: 24 },
});
