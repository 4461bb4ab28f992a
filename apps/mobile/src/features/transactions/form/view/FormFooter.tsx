import type { InstrumentCategoryEnum } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { IS_WEB } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { px2dp, RStyleSheet, Typography } from '@korvane/ui-kit';
import { useWindowDimensions, View } from 'react-native';
import { INFO_HELPER_FLOAT_TEXT_STYLE, InfoHelper } from '../../../../components/InfoHelper';
import { Divider } from '../../../../controls/Divider';
import { SmartlookSensitive } from '../../../../controls/SmartlookSensitive';
import { SubmitButton } from '../../../../controls/SubmitButton';
import { TEST_IDS } from '../../../../test-ids';
import { SubmitOperation } from '../model/types';
import { TransactionDeletion } from './TransactionDeletion';

type Props = {
  amount: string;
  category: InstrumentCategoryEnum;
  /** The ID of the transaction that is edited; absent for a new one. */
  id?: number;
  isSubmitting: boolean;
  /** Whether the keyboard is open, which leaves less space. */
  isTyping: boolean;
  suppressSaveAndNew?: boolean;
  onSubmit: (operation: SubmitOperation) => void;
  onDeleteCompleted: () => Promise<void>;
};

/** The height of a window in which the footer at its full height leaves enough room for the fields. */
const LEAST_HEIGHT = 450;

/** Shows the total amount and the buttons that save or delete the transaction. */
export const FormFooter = ({
  amount,
  category,
  id,
  isSubmitting,
  isTyping,
  suppressSaveAndNew = false,
  onSubmit,
  onDeleteCompleted,
}: Props) => {
  const { t } = useTranslation();
  const isEdit = id !== undefined;
  const isLow = useWindowDimensions().height < px2dp(LEAST_HEIGHT) || isTyping;
  const size = isLow ? 'large' : 'hero';
  const width = isLow && styles.sharedWidth;
  return (
    <>
      <Divider size={isLow ? Divider.SIZES.SMALL : Divider.SIZES.BIG} />
      <View style={[styles.footer, isLow && styles.lowFooter]}>
        <View style={styles.total}>
          <View style={styles.label}>
            <Typography.Headline size="small">{t('transactions:total_amount')}</Typography.Headline>
            <TotalAmountInfo category={category} />
          </View>
          <SmartlookSensitive flex isSensitive>
            <Typography.Numeric
              adjustsFontSizeToFit
              aria-live="polite"
              numberOfLines={1}
              size="large"
              style={styles.amount}
            >
              {amount}
            </Typography.Numeric>
          </SmartlookSensitive>
        </View>
        <View style={[styles.buttons, isLow && styles.lowButtons]}>
          <SubmitButton
            disabled={isSubmitting}
            onPress={() => onSubmit(SubmitOperation.SAVE)}
            size={size}
            style={width}
            testID={TEST_IDS.TRANSACTIONS.SAVE}
          >
            {t(isEdit ? 'shared:save' : 'transactions:add_transaction')}
          </SubmitButton>
          {!isEdit && !suppressSaveAndNew && (
            <SubmitButton
              disabled={isSubmitting}
              onPress={() => onSubmit(SubmitOperation.SAVE_AND_NEW)}
              size={size}
              style={width}
              testID={TEST_IDS.TRANSACTIONS.SAVE_AND_NEW}
              type="outlined"
            >
              {t('transactions:add_and_new_transaction')}
            </SubmitButton>
          )}
          {isEdit && !isTyping && (
            <TransactionDeletion
              id={id}
              onCompleted={onDeleteCompleted}
              size={size}
              style={width}
            />
          )}
        </View>
      </View>
    </>
  );
};

const TotalAmountInfo = ({ category }: Pick<Props, 'category'>) => {
  const { t } = useTranslation();
  if (!is.bond(category)) return null;
  return (
    <InfoHelper
      iconStyle={INFO_HELPER_FLOAT_TEXT_STYLE}
      size={20}
      title={t('transactions:total_amount_bond_info_title')}
    >
      {t('transactions:total_amount_bond_info')}
    </InfoHelper>
  );
};

const styles = RStyleSheet.create({
  footer: { gap: 12, padding: 16 },
  lowFooter: { gap: 8, paddingVertical: 8 },
  buttons: { gap: 12 },
  lowButtons: IS_WEB
    ? { flexDirection: 'row' }
    : { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  // Phones would shrink a label that needs more than half of the width.
  sharedWidth: IS_WEB ? { flex: 1 } : { flexGrow: 1 },
  total: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  label: { flexDirection: 'row', alignItems: 'center' },
  amount: { fontSize: 20, textAlign: 'right' },
});
