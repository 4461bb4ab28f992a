import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { SendOutlined } from '@korvane/ui-kit/icons/SendOutlined';
import { useState } from 'react';
import { Swiper } from '../../components/Swiper';
import { SharableCardPreview } from '../../components/share/pictures/SharableCardPreview';
import { useShareImage } from '../../components/share/pictures/use-share-image';
import { makeScreen } from '../../navigation/make-screen';
import { TEST_IDS } from '../../test-ids';
import { Page } from '../../ui-kit/Page';
import { RewindLoading } from './loading/RewindLoading';
import type { ReviewPeriod } from './review-period';
import { useRewindCardsList } from './use-rewind-cards';

/** A year in pictures, to page through and to share one by one. */
const Rewind = ({ startDate, endDate }: ReviewPeriod) => {
  const { t } = useTranslation();
  const [page, setPage] = useState(0);
  const { list: cards, loading, error, progress } = useRewindCardsList({ startDate, endDate });
  // In another language or currency there may be fewer.
  const index = Math.max(Math.min(page, cards.length - 1), 0);
  const card = cards[index];
  const getName = (kind: string) => t(`rewind:card_${kind.replace('-', '_')}`);
  const share = useShareImage({
    url: card?.base64 ?? '',
    filename: `korvane-${card?.kind}`,
    title: t('rewind:share_image_title'),
    sharableCard: `card_${card?.kind}`,
    source: 'rewind',
  });

  if (loading || error) return <RewindLoading error={error} progress={progress} />;
  return (
    <Page hasNavigation style={styles.page} testID={TEST_IDS.SCREENS.SHARE_DIVIDENDS_SCREEN}>
      <Swiper containerStyle={styles.pager} index={index} onIndexChanged={setPage}>
        {cards.map(({ kind, uri }) => (
          <SharableCardPreview alt={getName(kind)} key={kind} uri={uri} />
        ))}
      </Swiper>
      <Button
        accessibilityLabel={card && `${t('rewind:page_share')}: ${getName(card.kind)}`}
        disabled={!card}
        iconEnd={<SendOutlined />}
        onPress={share}
        size="large"
        style={styles.button}
        testID={TEST_IDS.DASHBOARD.SHARE_BUTTON}
      >
        {t('rewind:page_share')}
      </Button>
    </Page>
  );
};

export const RewindScreen = makeScreen(Rewind);

const styles = RStyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 24 },
  // The dots stand above the cards.
  pager: { flexDirection: 'column-reverse' },
  button: { height: 48, marginTop: 24 },
});
