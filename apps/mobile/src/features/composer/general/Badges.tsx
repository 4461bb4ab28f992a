import { createDynamicStyles, RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { useDashboardTitle } from '../../../hooks/use-dashboard-title';
import type { PostForm } from '../post-form';
import { SecurityBadge } from '../SecurityBadge';

type Props = { dashboard: PostForm['dashboard']; instruments: PostForm['securities'] };

/** The portfolio or the instruments that the post is about. */
export const Badges = ({ dashboard, instruments }: Props) => {
  const styles = useStyles();
  const getTitle = useDashboardTitle();
  if (!dashboard) {
    return instruments.map((instrument) => (
      <SecurityBadge
        {...instrument}
        classes={{ container: pillStyles.pill }}
        key={instrument.symbol}
      />
    ));
  }
  return (
    <View style={styles.tag}>
      <Typography.Headline numberOfLines={1} size="small">
        {getTitle(dashboard)}
      </Typography.Headline>
    </View>
  );
};

const pillStyles = RStyleSheet.create({ pill: { minHeight: 42 } });

const useStyles = createDynamicStyles(({ palette }) => ({
  tag: {
    justifyContent: 'center',
    minHeight: 42,
    paddingHorizontal: 12,
    borderRadius: 100,
    backgroundColor: palette.tagBackgroundGray,
  },
}));
