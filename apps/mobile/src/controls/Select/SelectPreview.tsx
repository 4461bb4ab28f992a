import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { ChevronDownOutlined } from '@korvane/ui-kit/icons/ChevronDownOutlined';
import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Chooser } from '../Chooser';
import { FormField } from '../FormField';
import { SvgContainer } from '../SvgContainer';

export type SelectPreviewProps = {
  open: () => void;
  label?: ReactNode;
  selected?: { text?: string } | null;
  placeholder?: string;
  /** The form can't be sent without a choice. */
  required?: boolean;
  /** Only for other previews, such as `FramedPreview`. Ignored here. */
  error?: string;
  size?: ComponentProps<typeof Typography.Headline>['size'];
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
  /** Only for other previews. Ignored here. */
  disabled?: boolean;
};

/** Shows the chosen option, and opens the select when pressed. */
export const SelectPreview = ({
  open,
  label,
  selected,
  placeholder,
  required,
  size = 'medium',
  style,
  contentStyle,
  testID,
}: SelectPreviewProps) => {
  const text = selected?.text || placeholder;
  return (
    <Chooser
      isEmpty={!selected}
      label={label}
      onPress={open}
      required={required}
      style={style}
      testID={testID}
      text={text}
    >
      <FormField contentStyle={contentStyle} label={label}>
        <Typography.Headline size={size} style={styles.text}>
          {text}
        </Typography.Headline>
        <SvgContainer>
          <ChevronDownOutlined />
        </SvgContainer>
      </FormField>
    </Chooser>
  );
};

// A long text shrinks, even a single long word, so that it doesn't push the arrow out.
const styles = RStyleSheet.create({ text: { flexShrink: 1, minWidth: 0 } });
