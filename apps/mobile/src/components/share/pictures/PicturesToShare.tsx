import { Button, RStyleSheet } from '@korvane/ui-kit';
import { SendOutlined } from '@korvane/ui-kit/icons/SendOutlined';
import { type ReactNode, useState } from 'react';
import { Page } from '../../../controls/Page';
import { TEST_IDS } from '../../../test-ids';
import { Swiper } from '../../Swiper';
import { SharableCardPreview } from './SharableCardPreview';
import { useShareImage } from './use-share-image';

/** `uri` is a local file or address, `base64` a data URL. */
export type SharablePicture = { kind: string; uri: string; base64: string };

type Props = {
  pictures: readonly SharablePicture[];
  /** Shown instead of the pictures while there are none. */
  fallback?: ReactNode;
  title: string;
  /** Describes each picture, if the title doesn't. */
  getName?: (kind: string) => string;
  buttonText: string;
  /** For analytics: the name of the picture, the screen, and the id of the portfolio. */
  getSharableCard: (kind: string, index: number) => string;
  source: string;
  uuid?: string;
};

/** A screen with pictures that the user can browse and share one by one. */
export const PicturesToShare = (props: Props) => {
  const { pictures, fallback, title, getName, buttonText, getSharableCard, source, uuid } = props;
  const [page, setPage] = useState(0);
  // After an update there may be fewer pictures.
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
  // Shows the dots above the cards.
  pager: { flexDirection: 'column-reverse' },
  button: { height: 48, marginTop: 24 },
});
