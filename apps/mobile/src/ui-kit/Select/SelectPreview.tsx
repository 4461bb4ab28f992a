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
  /** For previews with a frame around them; this one shows none. */
  error?: string;
  size?: ComponentProps<typeof Typography.Headline>['size'];
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
  /** For previews that can be switched off; this one can't. */
  disabled?: boolean;
};

/** Shows what has been chosen, and leads to the choice. */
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

// However long it is, even in one word, the arrow keeps its place.
const styles = RStyleSheet.create({ text: { flexShrink: 1, minWidth: 0 } });
