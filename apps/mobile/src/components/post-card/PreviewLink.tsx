/*
 * Renders a card with the picture of a linked page above its domain and title, and optionally a
 * remove button in the corner. The picture is converted by `toMedia` so that `Attachment` can draw
 * it. A press on the card hands the whole preview to `openPreview`, while the remove button
 * reports only the URL.
 */
import { getValidPreviewImage } from '@korvane/activities';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import { View } from 'react-native';
import { SvgContainer } from '../../controls/SvgContainer';
import { TEST_IDS } from '../../test-ids';
import { Attachment } from './Attachment';
import { openPreview } from './open-preview';
import type { PreviewResult } from './PreviewLinks';

type Props = {
  /**
   * Failed results have no page data to show, so callers must filter them out first, as
   * `PreviewLinks` does.
   */
  link: Exclude<PreviewResult, { error: unknown }>;
  /**
   * Independent of `disabled`: the remove button appears whenever this is given, and it still
   * works in a disabled card.
   */
  onRemove?: (url: string) => void;
  disabled?: boolean;
};

/** A preview of a web page: its picture, domain and title. */
export const PreviewLink = ({ link, onRemove, disabled = false }: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { domain, images, title, url } = link;
  // Without a usable picture, the text block stands alone and gets all four corners rounded.
  const image = getValidPreviewImage(images);
  // In a disabled link, screen readers would call the button for removing it disabled as well.
  const Card = disabled ? View : Touchable;
  // A disabled card is a plain `View`, so the role and the press handler are left out together.
  // The `Attachment` inside is disabled in either case, which leaves the press to the card.
  return (
    <Card
      {...(!disabled && { accessibilityRole: 'link', onPress: () => openPreview(link) })}
      testID={TEST_IDS.POST.PREVIEW_LINK_BUTTON}
    >
      {image && <Attachment disabled item={toMedia(image)} style={styles.image} />}
      <View style={[styles.text, !image && styles.alone]}>
        <Typography.Headline size="small" style={styles.domain} weight="regular">
          {domain}
        </Typography.Headline>
        {Boolean(title) && (
          <Typography.Headline size="small" style={styles.title}>
            {title}
          </Typography.Headline>
        )}
      </View>
      {onRemove && (
        <Touchable
          accessibilityLabel={t('shared:remove')}
          accessibilityRole="button"
          onPress={() => onRemove(url)}
          style={styles.remove}
          testID={TEST_IDS.POST.PREVIEW_LINK_REMOVE_BUTTON}
        >
          <SvgContainer color={CoreColor.WHITE} size={16}>
            <XOutlined />
          </SvgContainer>
        </Touchable>
      )}
    </Card>
  );
};

type PreviewImage = { url: string; width: number | null; height: number | null };

/** Converts the page's picture, so that it can be shown like the pictures of posts. */
const toMedia = ({ url, width, height }: PreviewImage) => {
  // Unknown dimensions become 0, so a width of null and a height of 630 give 0 and 630.
  const picture = { url, width: width ?? 0, height: height ?? 0, config: null };
  // There is only one size of the picture, so it serves as both thumbnails. The id is the same for
  // every converted picture and can't be used to tell them apart.
  return { id: -1, thumbnail: { small: picture, big: picture } };
};

/**
 * The picture has square bottom corners and the text has rounded ones, so that the two join into
 * one card.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  image: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  text: {
    padding: 16,
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: palette.activityOgLinkPreviewTextBg,
  },
  alone: { borderRadius: 6 },
  domain: { color: palette.tagTextGray },
  title: { marginTop: 4 },
  remove: {
    position: 'absolute',
    top: 4,
    right: 4,
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 24,
    backgroundColor: CoreColor.GRAY_800,
  },
}));
