/*
 * Renders the text column of a banner and provides the styles that the banners and the syncing
 * hint share. A change to `banner` or `row` therefore shows in all of them.
 */
import { createDynamicStyles, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';

type Props = {
  title: string;
  /** The name of the banner's portfolio, shown on the aggregated page. */
  portfolio?: string;
};

export const BannerHead = ({ title, portfolio }: Props) => {
  const styles = useBannerStyles();
  return (
    <View style={styles.title}>
      <Typography adjustsFontSizeToFit numberOfLines={1} weight="bold">
        {title}
      </Typography>
      {portfolio && (
        <Typography color="secondary" numberOfLines={1} size="medium">
          {portfolio}
        </Typography>
      )}
    </View>
  );
};

/**
 * `title` takes the width left beside the icons, which pushes a chevron after it to the right
 * edge.
 */
export const useBannerStyles = createDynamicStyles(({ palette }) => ({
  banner: { borderRadius: 12, backgroundColor: palette.dashboardBanner },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  title: { flex: 1 },
  content: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
}));
