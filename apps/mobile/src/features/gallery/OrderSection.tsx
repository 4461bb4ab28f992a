/*
 * Shows a list whose rows can be dragged into another order and which can be refreshed by the
 * user. The order lives in the section's state: the list reports the new array after a drag, and
 * it comes back as `data`.
 */
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { MenuOutlined } from '@korvane/ui-kit/icons/MenuOutlined';
import { useState } from 'react';
import { View } from 'react-native';
import { DraggableList, type DraggableRow } from '../../controls/DraggableList/DraggableList';
import { DragHandle } from '../../controls/DraggableList/DragHandle';
import { SvgContainer } from '../../controls/SvgContainer';
import { Section } from './Section';

/**
 * The texts are also the keys of the rows, through `keyExtractor={String}`, so they must be
 * unique.
 */
const ROWS = Array.from({ length: 100 }, (_, index) => `Row ${index + 1}`);

export const OrderSection = () => {
  const [rows, setRows] = useState(ROWS);
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    // The third argument of `setTimeout` is handed to the callback, so this calls
    // `setRefreshing(false)` after one second.
    setTimeout(setRefreshing, 1000, false);
  };
  return (
    <Section title="Lists with an order">
      <View style={styles.frame}>
        <DraggableList
          data={rows}
          keyExtractor={String}
          onDragEnd={({ data }) => setRows(data)}
          onRefresh={refresh}
          refreshing={isRefreshing}
          renderItem={renderRow}
          testID="ORDER"
        />
      </View>
    </Section>
  );
};

/**
 * Rows 3, 13, 23 and so on up to 93 are 72 high instead of 48, so dragging has to cope with
 * unequal heights.
 */
const renderRow = ({ item, drag, isActive }: DraggableRow<string>) => (
  <View style={[styles.row, item.endsWith('3') && styles.high, isActive && styles.active]}>
    <Typography>{item}</Typography>
    <DragHandle drag={drag} label={item}>
      <SvgContainer>
        <MenuOutlined />
      </SvgContainer>
    </DragHandle>
  </View>
);

const styles = RStyleSheet.create({
  frame: { height: 400 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
  },
  high: { height: 72 },
  active: { opacity: 0.4 },
});
