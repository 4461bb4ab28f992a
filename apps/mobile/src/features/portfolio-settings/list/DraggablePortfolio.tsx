import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { MenuOutlined } from '@korvane/ui-kit/icons/MenuOutlined';
import { memo } from 'react';
import { View } from 'react-native';
import { DragHandle } from '../../../controls/DraggableList/DragHandle';
import { SHADOWS } from '../../../controls/page-layout';
import { SvgContainer } from '../../../controls/SvgContainer';
import { triggerHapticEffect } from '../../../store/haptic';
import { TEST_IDS } from '../../../test-ids';
import { DASHBOARD_SETTINGS_ITEM_HEIGHT } from '../sizes';

type Props = { name: string; drag: () => void; isActive: boolean };

export const DraggablePortfolio = memo(({ name, drag, isActive }: Props) => {
  const { palette } = useTheme();
  const carried = [SHADOWS.HIGH, styles.carried, { backgroundColor: palette.backgroundBody }];
  const take = () => {
    triggerHapticEffect('selection');
    drag();
  };
  return (
    <View style={[styles.row, isActive && carried]}>
      <Typography.Headline numberOfLines={1} size="medium" style={styles.name}>
        {name}
      </Typography.Headline>
      <DragHandle
        drag={take}
        label={name}
        style={styles.handle}
        testID={TEST_IDS.DASHBOARD_SETTINGS.DRAG_PORTFOLIO}
      >
        <SvgContainer>
          <MenuOutlined />
        </SvgContainer>
      </DragHandle>
    </View>
  );
});

const styles = RStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: DASHBOARD_SETTINGS_ITEM_HEIGHT,
  },
  // The list's padding doesn't apply to the copy that follows the finger.
  carried: { marginHorizontal: 16, opacity: 0.4 },
  name: { flex: 1 },
  // Large enough to be pressed.
  handle: { paddingVertical: 12, paddingLeft: 16 },
});
