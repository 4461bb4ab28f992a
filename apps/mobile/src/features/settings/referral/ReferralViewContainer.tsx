import { RStyleSheet } from '@korvane/ui-kit';
import { applyAlpha, CoreColor } from '@korvane/ui-kit/constants';
import type { ReactNode } from 'react';
import { View } from 'react-native';

type Props = { topImage: ReactNode; topContent?: ReactNode; bottom: ReactNode };

/** The card's layout: two thirds for the image, one third for the text. */
export const ReferralViewContainer = ({ topImage, topContent, bottom }: Props) => (
  <>
    <View style={styles.top}>
      {topImage}
      {topContent}
    </View>
    <View style={styles.bottom}>{bottom}</View>
  </>
);

const styles = RStyleSheet.create({
  top: { flex: 66, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  bottom: {
    flex: 34,
    minHeight: 136,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: applyAlpha(CoreColor.WHITE, 0.5),
  },
});
