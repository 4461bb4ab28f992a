import { type TextKey, useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { memo } from 'react';
import { View } from 'react-native';
import { COLUMNS } from './columns';

/** The titles of the list's columns. */
export const ListHeader = memo(() => (
  <View style={[COLUMNS.row, styles.header]}>
    <View style={COLUMNS.date}>
      <Title i18nKey="dashboard:ex_date" />
    </View>
    <View style={[COLUMNS.date, styles.right]}>
      <Title i18nKey="dashboard:pay_date" />
    </View>
    <View style={COLUMNS.figures}>
      {FIGURES.map((key) => (
        <View key={key} style={COLUMNS.title}>
          <Title i18nKey={key} />
        </View>
      ))}
    </View>
  </View>
));

const FIGURES = ['dashboard:yield', 'dashboard:percent_change', 'dashboard:growth'] as const;

const Title = ({ i18nKey }: { i18nKey: TextKey }) => {
  const { t } = useTranslation();
  return (
    <Typography color="secondary" numberOfLines={1} size="medium">
      {t(i18nKey)}
    </Typography>
  );
};

const styles = RStyleSheet.create({
  header: { marginBottom: 4 },
  right: { alignItems: 'flex-end' },
});
