import { RStyleSheet } from '@korvane/ui-kit';
import { KorvaneLogo } from '@korvane/ui-kit/icons/KorvaneLogo';
import { SvgContainer } from '../../../controls/SvgContainer';

export const Logo = () => (
  <SvgContainer height={64} style={styles.logo} width={40}>
    <KorvaneLogo />
  </SvgContainer>
);

const styles = RStyleSheet.create({ logo: { alignSelf: 'center' } });
