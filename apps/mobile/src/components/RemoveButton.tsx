import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import { SvgContainer } from '../controls/SvgContainer';
import { TEST_IDS } from '../test-ids';

/** Removes an entry from the last searches. */
export const RemoveButton = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <Touchable
      accessibilityRole="button"
      aria-label={t('shared:delete')}
      onPress={onPress}
      style={styles.button}
      testID={TEST_IDS.SEARCH.REMOVE_BUTTON}
    >
      <SvgContainer size={20}>
        <XOutlined />
      </SvgContainer>
    </Touchable>
  );
};

const styles = RStyleSheet.create({ button: { padding: 12, marginRight: -12 } });
