import type { PreviewKind } from '@korvane/sharing';
import { type TextKey, useTranslation } from '@korvane/translations';
import { CachedImage, px2dp, px2dpW, RStyleSheet } from '@korvane/ui-kit';
import { useWindowDimensions, View } from 'react-native';
import { Swiper } from '../../../components/Swiper';
import type { SwiperItem } from './use-sharing-state';

/** The width of a picture divided by its height. */
const SHAPE = 343 / 180;

const NAMES: Record<PreviewKind, TextKey> = {
  'generic-preview': 'dashboard:shared_portfolio_title',
  heatmap: 'dashboard:heatmap_chart',
  'received-dividends': 'dashboard:og_page_received_dividends_title',
  'relative-chart': 'dashboard:og_page_ttwror_title',
  'relative-return': 'dashboard:og_page_relative_return_title',
};

type Props = { items: readonly SwiperItem[]; onChange: (item: SwiperItem) => void };

/** Shows pictures for a link. The visible one is selected. */
export const PreviewSwiperSelect = ({ items, onChange }: Props) => {
  const { t } = useTranslation();
  const width = useWindowDimensions().width - px2dpW(32);
  return (
    <Swiper
      height={px2dp(216)}
      key={items.length}
      onIndexChanged={(index) => {
        const item = items[index];
        if (item) onChange(item);
      }}
    >
      {items.map(({ key, imageUri }) => (
        <PreviewSwiperItem
          height={width / SHAPE}
          imageUri={imageUri}
          key={key}
          name={t(NAMES[key])}
        />
      ))}
    </Swiper>
  );
};

type ItemProps = { height: number; imageUri: string; name: string };

const PreviewSwiperItem = ({ height, imageUri, name }: ItemProps) => (
  <View style={[styles.frame, { height }]}>
    <CachedImage
      alt={name}
      resizeMode="stretch"
      source={{ uri: imageUri }}
      style={styles.picture}
    />
  </View>
);

const styles = RStyleSheet.create({
  // Has no shadow, because the pager would cut it off.
  frame: { marginHorizontal: 4 },
  picture: { width: '100%', height: '100%', borderRadius: 12 },
});
