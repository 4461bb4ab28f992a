import { usePortfolioImportContext } from '@korvane/connections';
import { useDashboardsWithoutAggregated } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography, useTheme } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { CheckOutlined } from '@korvane/ui-kit/icons/CheckOutlined';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { useState } from 'react';
import { Dimensions, View } from 'react-native';
import { ConnectionWarning } from '../../../components/ConnectionWarning';
import { Chooser } from '../../../controls/Chooser';
import { FormField } from '../../../controls/FormField';
import { Select } from '../../../controls/Select/Select';
import type { SelectOptionProps } from '../../../controls/Select/SelectOption';
import type { SelectPreviewProps } from '../../../controls/Select/SelectPreview';
import { SvgContainer } from '../../../controls/SvgContainer';
import { TEST_IDS } from '../../../test-ids';

const LIST_STYLE = { maxHeight: Dimensions.get('screen').height * 0.6 };

/** Selects the portfolio that the files are imported into. */
export const TargetSelect = () => {
  const { t } = useTranslation();
  const { portfolioUUID, updateUuid } = usePortfolioImportContext();
  const dashboards = useDashboardsWithoutAggregated();
  const [isChanged, setChanged] = useState(false);
  const target = dashboards.find(({ uuid }) => uuid === portfolioUUID);
  return (
    <>
      <Select
        OptionComponent={SelectPortfolioItem}
        PreviewComponent={SelectPortfolioPreview}
        helper={t('transactions:pdf_import_select_header')}
        listStyle={LIST_STYLE}
        onChange={(uuid) => {
          setChanged(true);
          updateUuid(uuid);
        }}
        options={dashboards
          // The sample portfolio can't be changed.
          .filter(({ is_sample }) => !is_sample)
          .map(({ name, uuid }) => ({ key: uuid, value: uuid, text: name }))}
        value={portfolioUUID}
      />
      {isChanged && <ConnectionWarning isEditing={false} selectedDashboardKind={target?.kind} />}
    </>
  );
};

const SelectPortfolioPreview = ({ selected, open, size = 'medium' }: SelectPreviewProps) => {
  const { t } = useTranslation();
  const label = t('transactions:pdf_import_select_label');
  const text = selected?.text || t('transactions:pdf_import_select_placeholder');
  return (
    <Chooser
      isEmpty={!selected}
      label={label}
      onPress={open}
      testID={TEST_IDS.PORTFOLIO_IMPORT.PDF_SELECT_DROPDOWN}
      text={text}
    >
      <FormField label={label}>
        <Typography.Headline numberOfLines={1} size={size} style={SHRINKING}>
          {text}
        </Typography.Headline>
        <SvgContainer>
          <ChevronRightOutlined />
        </SvgContainer>
      </FormField>
    </Chooser>
  );
};

const SHRINKING = { flexShrink: 1 };

const SelectPortfolioItem = ({ text, onPress, disabled, selected, testID }: SelectOptionProps) => {
  const { palette } = useTheme();
  const styles = useStyles();
  return (
    <Touchable
      accessibilityRole="menuitem"
      accessibilityState={{ disabled, selected }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.option, selected && styles.selected]}
      testID={testID}
    >
      <Typography style={[styles.name, selected && { color: palette.textPrimary }]} weight="bold">
        {text}
      </Typography>
      {selected && (
        <View style={styles.badge}>
          <SvgContainer color={CoreColor.WHITE} size={18}>
            <CheckOutlined />
          </SvgContainer>
        </View>
      )}
    </Touchable>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 58,
    paddingHorizontal: 16,
    borderRadius: 6,
  },
  selected: { backgroundColor: palette.portfolioImportFileBackground },
  name: { flex: 1 },
  badge: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: palette.linkActive,
  },
}));
