import { RStyleSheet } from '@korvane/ui-kit';
import { SearchOutlined } from '@korvane/ui-kit/icons/SearchOutlined';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Input, type InputProps } from '../Input';
import { InputWrapper, type InputWrapperProps } from '../InputWrapper';
import { SvgContainer } from '../SvgContainer';

export type BaseSearchProps = InputProps &
  Pick<InputWrapperProps, 'error' | 'label'> & {
    /** Replaces the icon; null removes it. */
    beforeContent?: ReactNode;
    afterContent?: ReactNode;
    classes?: InputWrapperProps['classes'] & { search?: StyleProp<TextStyle> };
  };

export const BaseSearch = ({
  beforeContent,
  afterContent,
  classes,
  error,
  label,
  ...props
}: BaseSearchProps) => (
  <InputWrapper classes={classes} error={error} label={label}>
    {beforeContent === undefined ? (
      <SvgContainer size={16} style={[styles.icon, classes?.search]}>
        <SearchOutlined />
      </SvgContainer>
    ) : (
      beforeContent
    )}
    <Input {...props} />
    {afterContent}
  </InputWrapper>
);

const styles = RStyleSheet.create({ icon: { marginLeft: 14, marginRight: -4 } });
