import { type Translate, useTranslation } from '@korvane/translations';
import { Pressable, px2dp } from '@korvane/ui-kit';
import { LockOutlined } from '@korvane/ui-kit/icons/LockOutlined';
import { getDisplayName } from '@korvane/utils';
import type { ComponentType } from 'react';
import { Input } from '../../../../controls/Input';
import { InputWrapper, type InputWrapperProps } from '../../../../controls/InputWrapper';
import { SvgContainer } from '../../../../controls/SvgContainer';
import { useLockedClickWarning } from '../model/edit-lock';

type LockProps = { locked?: boolean };

/** Shows a locked field as text with a lock icon. */
export const withLockedView = <Props extends Pick<InputWrapperProps, 'classes' | 'label'>>(
  Component: ComponentType<Props>,
  getText: (props: Props, t: Translate, language: string) => string,
) => {
  const WithLockedView = ({ locked, ...rest }: Props & LockProps) => {
    const { t, i18n } = useTranslation();
    const props = rest as unknown as Props;
    return locked ? (
      <LockedView
        classes={props.classes}
        label={props.label}
        text={getText(props, t, i18n.language)}
      />
    ) : (
      <Component {...props} />
    );
  };
  WithLockedView.displayName = `${getDisplayName(Component)}WithLockedView`;
  return WithLockedView;
};

type ViewProps = Pick<InputWrapperProps, 'classes' | 'label'> & { text: string };

const LockedView = ({ classes, label, text }: ViewProps) => {
  const { onClick, error } = useLockedClickWarning();
  return (
    <Pressable onPressOut={onClick}>
      <InputWrapper classes={classes} error={error?.statusMessage} label={label}>
        <Input disabled onChange={() => {}} value={text} />
        <SvgContainer style={{ marginRight: px2dp(16) }}>
          <LockOutlined />
        </SvgContainer>
      </InputWrapper>
    </Pressable>
  );
};
