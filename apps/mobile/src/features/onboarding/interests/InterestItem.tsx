import { type TextName, useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';

type Props = {
  name: TextName<'topics'>;
  emoji: string;
  isChecked: boolean;
  disabled: boolean;
  handleChange: (name: string) => void;
};

/** A topic that can be selected. */
export const InterestItem = ({ name, emoji, isChecked, disabled, handleChange }: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const label = t(`topics:${name}`);
  return (
    <Touchable
      accessibilityLabel={label.replace('\n', ' ')}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChecked, disabled, selected: isChecked }}
      activeOpacity={1}
      disabled={disabled}
      onPress={() => handleChange(name)}
      style={[styles.card, isChecked && styles.checked]}
      testID={name}
    >
      <Typography.Headline size="large">{emoji}</Typography.Headline>
      <View style={styles.label}>
        <Typography.Headline align="center" size="small" style={isChecked && styles.checkedText}>
          {label}
        </Typography.Headline>
      </View>
    </Touchable>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  card: {
    flex: 1,
    alignItems: 'center',
    height: 112,
    paddingTop: 16,
    paddingBottom: 8,
    paddingHorizontal: 4,
    borderRadius: 16,
    backgroundColor: palette.onboardingInterestCardBackground,
  },
  checked: { backgroundColor: palette.onboardingInterestCardBackgroundActive },
  label: { flex: 1, justifyContent: 'center' },
  checkedText: { color: palette.checkboxBackground },
}));
