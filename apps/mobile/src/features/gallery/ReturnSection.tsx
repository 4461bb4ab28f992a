/*
 * Shows returns and amounts of a portfolio, followed by a group of small components. The section
 * puts a changed portfolio context around both groups: the checkbox sets `covered`, and the return
 * type comes from the settings. Components below read these values from the context, so they need
 * no props for them.
 */
import { PortfolioContext, usePortfolioContext } from '@korvane/portfolio';
import { Typography } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { SendOutlined } from '@korvane/ui-kit/icons/SendOutlined';
import { useState } from 'react';
import { ActivityIndicator } from '../../components/ActivityIndicator';
import { Alert } from '../../components/Alert';
import { MenuButton } from '../../components/MenuButton';
import { ReturnSwitcher } from '../../components/returns/ReturnSwitcher';
import { ToggleableReturn } from '../../components/returns/ToggleableReturn';
import { ToggleableSecurityReturn } from '../../components/returns/ToggleableSecurityReturn';
import { PortfolioSensitiveInfo } from '../../components/SensitiveInfo';
import { ShinyButtonColored } from '../../components/ShinyButtonColored';
import { Swiper } from '../../components/Swiper';
import { Checkbox } from '../../controls/Checkbox';
import { SvgContainer } from '../../controls/SvgContainer';
import { useReturnType } from '../../store/selectors/settings';
import { Row, Section } from './Section';

const TEXTS = { amount: '€12,480.17', share: 'Share' };

export const ReturnSection = () => {
  const [covered, setCovered] = useState(false);
  const returnType = useReturnType();
  // This reads the context from above the section, because the provider is only rendered further
  // down, inside the result.
  const context = usePortfolioContext();
  // The spread must come first: it carries over the rest of the surrounding context, and the two
  // values after it then replace its own. The two security returns have the same `value` of 110
  // but a different `eod`: 100 gives a difference of 10, while 0 is the edge case in which a
  // quotient by it would not be finite. The absolute and the relative return are both negative, so
  // their signs agree.
  return (
    <PortfolioContext value={{ ...context, covered, returnType }}>
      <Section title="Returns">
        <Checkbox onChange={setCovered} text="Hide amounts" value={covered} />
        <Row>
          <ReturnSwitcher />
          <ToggleableReturn absolute={-312.4} currency="EUR" relative={-2.43} withTitle />
          <ToggleableSecurityReturn currency="EUR" eod={100} value={110} />
          <ToggleableSecurityReturn currency="EUR" eod={0} value={110} />
        </Row>
        <PortfolioSensitiveInfo height={20}>
          <Typography.Numeric>{TEXTS.amount}</Typography.Numeric>
        </PortfolioSensitiveInfo>
      </Section>
      <Section title="Small parts">
        <Alert
          localeProps={{ i18nKey: 'validations:invalid_portfolio', values: { count: 2 } }}
          type="warning"
        />
        <Alert
          localeProps={{ i18nKey: 'validations:invalid_portfolio', values: { count: 2 } }}
          type="info"
        />
        <Swiper height={120} loop>
          {['1', '2', '3'].map((page) => (
            <Typography.Headline align="center" key={page}>
              {page}
            </Typography.Headline>
          ))}
        </Swiper>
        <Row>
          <MenuButton accessibilityLabel={TEXTS.share}>
            <SvgContainer color={CoreColor.WHITE}>
              <SendOutlined />
            </SvgContainer>
          </MenuButton>
          <ActivityIndicator active aria-hidden />
          <ShinyButtonColored>{TEXTS.share}</ShinyButtonColored>
        </Row>
      </Section>
    </PortfolioContext>
  );
};
