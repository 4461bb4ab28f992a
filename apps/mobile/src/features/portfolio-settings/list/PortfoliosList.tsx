import { getRequiredAction } from '@korvane/connections';
import { type DashboardEntry, usePortfolioReorder } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { DraggableList, type DraggableRow } from '../../../controls/DraggableList/DraggableList';
import { useDashboardTitle } from '../../../hooks/use-dashboard-title';
import { TEST_IDS } from '../../../test-ids';
import { DraggablePortfolio } from './DraggablePortfolio';
import { NavigablePortfolio } from './NavigablePortfolio';

type Props = {
  /** Scrolls with the list, so that the list has enough space on small screens. */
  header?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Lists the portfolios. Each opens its settings, and their order can be changed. */
export const PortfoliosList = ({ header, style }: Props) => {
  const { t } = useTranslation();
  const { list, onDragEnd } = usePortfolioReorder();
  const [isReordering, setReordering] = useState(false);
  const getTitle = useDashboardTitle();
  const title = (
    <View style={styles.title}>
      <Typography.Headline headingLevel={2} size="large" style={styles.text}>
        {t('dashboard:your_portfolios')}
      </Typography.Headline>
      {list.length > 0 && (
        <Button
          color="link"
          onPress={() => setReordering(!isReordering)}
          size="hero"
          testID={TEST_IDS.DASHBOARD_SETTINGS.EDIT_LIST}
          type="plaintext"
        >
          {t(isReordering ? 'shared:done' : 'shared:reorder')}
        </Button>
      )}
    </View>
  );
  return (
    <DraggableList
      contentContainerStyle={styles.content}
      data={list}
      keyExtractor={getUuid}
      ListHeaderComponent={
        <>
          {header}
          {title}
        </>
      }
      onDragEnd={({ data, to }) => onDragEnd({ reordered: data, to })}
      renderItem={({ item, drag, isActive }: DraggableRow<DashboardEntry>) =>
        isReordering ? (
          <DraggablePortfolio drag={drag} isActive={isActive} name={getTitle(item)} />
        ) : (
          <NavigablePortfolio
            name={getTitle(item)}
            requiredAction={getRequiredAction(item)}
            uuid={item.uuid}
          />
        )
      }
      style={[styles.list, style]}
    />
  );
};

const getUuid = ({ uuid }: DashboardEntry) => uuid;

const styles = RStyleSheet.create({
  // As wide as the screen, because the list would cut off the focus outlines of its rows.
  list: { marginHorizontal: -16, marginBottom: 24 },
  content: { paddingHorizontal: 16, paddingBottom: 4 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { flexShrink: 1 },
});
