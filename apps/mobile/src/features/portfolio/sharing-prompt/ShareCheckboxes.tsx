import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import type { IconElement } from '@korvane/ui-kit/icons/create-icon';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CheckboxCard } from '../../../controls/CheckboxCard';
import { RadioGroup } from '../../../controls/RadioGroup';

type Choice<Name extends string> = {
  text: string;
  name: Name;
  value: boolean;
  onChange: () => void;
  icon?: IconElement;
  testID?: string;
};

type Props<Name extends string> = {
  title: string;
  checkboxes: readonly Choice<Name>[];
  style?: StyleProp<ViewStyle>;
};

/** A question about what others can see, with its options. */
export const ShareCheckboxes = <Name extends string>({ title, checkboxes, style }: Props<Name>) => {
  const { palette } = useTheme();
  const color = palette.dashboardShareCheckbox;
  return (
    <View style={style}>
      <Typography.Headline color="secondary" size="small" style={styles.title}>
        {title}
      </Typography.Headline>
      <RadioGroup label={title} style={styles.choices}>
        {checkboxes.map(({ icon, ...choice }) => (
          <CheckboxCard
            {...choice}
            bgFillColor={color}
            classes={{ container: { borderColor: color } }}
            key={choice.text}
          >
            {icon}
          </CheckboxCard>
        ))}
      </RadioGroup>
    </View>
  );
};

const styles = RStyleSheet.create({ title: { marginBottom: 16 }, choices: { gap: 8 } });
