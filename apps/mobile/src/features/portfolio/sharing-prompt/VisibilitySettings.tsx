import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { DollarOutlined } from '@korvane/ui-kit/icons/DollarOutlined';
import { UserOutlined } from '@korvane/ui-kit/icons/UserOutlined';
import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Logo } from '../../../components/Instrument/Logo';
import { SvgContainer } from '../../../controls/SvgContainer';
import { Switch } from '../../../controls/Switch';

type Props = {
  shareAbsolute: boolean;
  setShareAbsolute: (isShared: boolean) => void;
  shareUsername: boolean;
  setShareUsername: (isShared: boolean) => void;
};

/** The options for what others can see. */
export const VisibilitySettings = (props: Props) => {
  const { t } = useTranslation();
  return (
    <>
      <SwitchWrapper
        icon={<DollarOutlined />}
        onChange={props.setShareAbsolute}
        style={styles.first}
        text={t('dashboard:sharing_portfolio_share_absolute')}
        value={props.shareAbsolute}
      />
      <SwitchWrapper
        icon={<UserOutlined />}
        onChange={props.setShareUsername}
        text={t('dashboard:sharing_portfolio_share_username')}
        value={props.shareUsername}
      />
    </>
  );
};

type SwitchProps = {
  icon: ReactElement<object>;
  text: string;
  value: boolean;
  onChange: (isOn: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

const SwitchWrapper = ({ icon, text, style, ...props }: SwitchProps) => (
  <Switch {...props} aria-label={text} classes={{ container: style }}>
    <Logo size="large" style={styles.icon}>
      <SvgContainer>{icon}</SvgContainer>
    </Logo>
    <Typography.Headline size="medium" style={styles.text}>
      {text}
    </Typography.Headline>
  </Switch>
);

const styles = RStyleSheet.create({
  first: { marginBottom: 16 },
  icon: { marginRight: 16 },
  text: { flex: 1 },
});
