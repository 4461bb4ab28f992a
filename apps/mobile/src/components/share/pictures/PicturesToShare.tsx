import { Button, RStyleSheet } from '@korvane/ui-kit';
import { SendOutlined } from '@korvane/ui-kit/icons/SendOutlined';
import { type ReactNode, useState } from 'react';
import { TEST_IDS } from '../../../test-ids';
import { Page } from '../../../ui-kit/Page';
import { Swiper } from '../../Swiper';
import { SharableCardPreview } from './SharableCardPreview';
import { useShareImage } from './use-share-image';

/** As an address on this device, and as a data address. */
export type SharablePicture = { kind: string; uri: string; base64: string };

type Props = {
  pictures: readonly SharablePicture[];
  /** In place of the pictures, as long as there are none to share. */
  fallback?: ReactNode;
  title: string;
  /** What is seen on each, where the title doesn't say it. */
  getName?: (kind: string) => string;
  buttonText: string;
  /** Which picture it is, where they are shared, and whose they are, for the analytics. */
  getSharableCard: (kind: string, index: number) => string;
  source: string;
  uuid?: string;
};

/** A screen of pictures, to page through and to share one by one. */
export const PicturesToShare = (props: Props) => {
  const { pictures, fallback, title, getName, buttonText, getSharableCard, source, uuid } = props;
  const [page, setPage] = useState(0);
  // The next time there may be fewer.
  const index = Math.max(Math.min(page, pictures.length - 1), 0);
  const picture = pictures[index];
  const share = useShareImage({
    url: picture?.base64 ?? '',
    filename: `korvane-${picture?.kind}`,
    title,
    sharableCard: picture ? getSharableCard(picture.kind, index) : '',
    source,
    uuid,
  });
  return (
    <Page hasNavigation style={styles.page} testID={TEST_IDS.SCREENS.SHARE_DIVIDENDS_SCREEN}>
      {fallback ?? (
        <Swiper containerStyle={styles.pager} index={index} onIndexChanged={setPage}>
          {pictures.map(({ kind, uri }) => (
            <SharableCardPreview alt={getName?.(kind) ?? title} key={kind} uri={uri} />
          ))}
        </Swiper>
      )}
      <Button
        accessibilityLabel={
          picture && getName ? `${buttonText}: ${getName(picture.kind)}` : undefined
        }
        disabled={!picture || Boolean(fallback)}
        iconEnd={<SendOutlined />}
        onPress={share}
        size="large"
        style={styles.button}
        testID={TEST_IDS.DASHBOARD.SHARE_BUTTON}
      >
        {buttonText}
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
