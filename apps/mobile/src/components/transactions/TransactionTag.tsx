import type { TransactionFilter } from '@korvane/portfolio';
import { RStyleSheet } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgContainer } from '../../controls/SvgContainer';
import { TRANSACTION_FILTER_ICONS } from './transaction-icons';

type Props = { type: TransactionFilter; style?: StyleProp<ViewStyle> };

/** The icon of a transaction type. */
export const TransactionTag = ({ type, style }: Props) => (
  <View style={[styles.tag, style]}>
    <SvgContainer size={16} strokeWidth={2.5}>
      {TRANSACTION_FILTER_ICONS[type]}
    </SvgContainer>
  </View>
);

const styles = RStyleSheet.create({
  tag: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    paddingVertical: 4,
  },
});
