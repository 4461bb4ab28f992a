/*
 * Draws a small labelled dot over a corner of the element that contains it.
 */
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { IndicatorFilled } from '../../controls/IndicatorFilled';
import { SvgContainer } from '../../controls/SvgContainer';

/** A dot beside a picture or an icon that marks something new. */
export const UnreadDot = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  return (
    <View aria-label={t('shared:new')} role="img" style={[styles.dot, style]}>
      <SvgContainer>
        <IndicatorFilled />
      </SvgContainer>
    </View>
  );
};

/**
 * The absolute position keeps the dot out of its parent's layout. The negative offsets let it
 * stick out 4 above and 12 to the right, so a parent that clips its content would cut it off.
 */
const styles = RStyleSheet.create({
  dot: { position: 'absolute', top: -4, right: -12, zIndex: 5 },
});
