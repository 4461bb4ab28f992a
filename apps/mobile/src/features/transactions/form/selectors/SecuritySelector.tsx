import type { InstrumentCategoryEnum } from '@korvane/gql';
import { getInstrumentName } from '@korvane/instruments';
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { SearchOutlined } from '@korvane/ui-kit/icons/SearchOutlined';
import { useDynamicEffect } from '@korvane/utils';
import { type Ref, use } from 'react';
import type { HostInstance } from 'react-native';
import { SecurityCard } from '../../../../components/Instrument/SecurityCard';
import { useDashboardUUID } from '../../../../components/transactions/use-dashboard-uuid';
import { Chooser } from '../../../../controls/Chooser';
import { InputWrapper, type InputWrapperProps } from '../../../../controls/InputWrapper';
import { SvgContainer } from '../../../../controls/SvgContainer';
import { ROUTE } from '../../../../navigation/route';
import { useNavigation } from '../../../../navigation/use-navigation';
import { TEST_IDS } from '../../../../test-ids';
import type { ChangeHandler, FormInstrument } from '../model/types';
import { OwnAssetContext } from '../own-asset';
import { usePortfolioInstruments } from '../search/portfolio-instruments';

const { TRANSACTION_CREATION } = ROUTE;

type Props = Omit<InputWrapperProps, 'children'> & {
  /** The ID of the portfolio. */
  dashboard?: number;
  /** Whether only instruments that the portfolio holds can be chosen. */
  isPositionsBased: boolean;
  /** Whether an instrument that was sold completely can't be chosen. */
  isSale: boolean;
  category: InstrumentCategoryEnum;
  /** The name of a custom asset. */
  securityName: string;
  name: string;
  value: FormInstrument | null;
  onChange: ChangeHandler;
  placeholder?: string;
  disabled?: boolean;
  buttonRef?: Ref<HostInstance>;
};

/** Shows the chosen instrument, and opens the search for another one. */
export const SecuritySelector = ({
  dashboard,
  isPositionsBased,
  isSale,
  category,
  securityName,
  name,
  value,
  onChange,
  placeholder,
  disabled,
  buttonRef,
  ...frame
}: Props) => {
  const { palette } = useTheme();
  const { navigate } = useNavigation();
  const { add } = use(OwnAssetContext);
  const uuid = useDashboardUUID()(dashboard);
  const shown = value && { ...value, name: securityName || value.name };
  const { held } = usePortfolioInstruments(category, uuid);
  const isMissing =
    isPositionsBased && value && held?.every(({ symbol }) => symbol !== value.symbol);

  useDynamicEffect(() => {
    if (isMissing) onChange(null, name);
  }, [isMissing]);

  const openSearch = () =>
    navigate(TRANSACTION_CREATION.INSTRUMENT_SEARCH, {
      category,
      uuid: isPositionsBased ? uuid : undefined,
      isSale,
      onChange: (instrument: FormInstrument) => onChange(instrument, name),
      onAddOwn: add,
    });
  return (
    <InputWrapper {...frame} required>
      <Chooser
        disabled={disabled}
        isEmpty={!value}
        onPress={openSearch}
        ref={buttonRef}
        style={styles.field}
        testID={TEST_IDS.TRANSACTIONS_FORM.SECURITY_SELECTOR}
        text={shown ? getInstrumentName(shown, shown.symbol) : placeholder}
      >
        {shown ? (
          <SecurityCard
            {...shown}
            disableNavigate
            key={shown.symbol}
            size="large"
            style={{ flexShrink: 1 }}
          />
        ) : (
          <>
            <SvgContainer color={palette.textSecondary} size={20}>
              <SearchOutlined />
            </SvgContainer>
            <Typography color="secondary">{placeholder}</Typography>
          </>
        )}
      </Chooser>
    </InputWrapper>
  );
};

const styles = RStyleSheet.create({
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 45,
    paddingHorizontal: 16,
  },
});
