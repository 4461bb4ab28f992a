/*
 * Lets the user choose a theme and switch haptic feedback and chart animation on or off. The
 * screen keeps no state: it reads the settings from the store, and a press dispatches an action
 * whose result comes back through the selectors. Section gives the three groups their headings,
 * and SwitchRow gives the two switches the same look.
 */
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { AnimationOutlined } from '@korvane/ui-kit/icons/AnimationOutlined';
import { VibrateOutlined } from '@korvane/ui-kit/icons/VibrateOutlined';
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CheckboxCard } from '../../controls/CheckboxCard';
import { Page } from '../../controls/Page';
import { RadioGroup } from '../../controls/RadioGroup';
import { SvgContainer } from '../../controls/SvgContainer';
import { Switch } from '../../controls/Switch';
import { makeScreen } from '../../navigation/make-screen';
import { useChart, useHaptic, useSettingsTheme } from '../../store/selectors/settings';
import { setChartSettings, setHapticSettings, toggleTheme } from '../../store/settings-slice';
import { TEST_IDS } from '../../test-ids';
import { ThemeType } from '../../theme/theme-type';

const IDS = TEST_IDS.APPEARENCE_SCREEN;

/**
 * The order of the cards. The value of a theme is also the end of its translation key, so a new
 * theme needs a text under settings as well.
 */
const THEMES = [
  { theme: ThemeType.LIGHT, testID: IDS.LIGHT_CHECKBOX },
  { theme: ThemeType.DARK, testID: IDS.DARK_CHECKBOX },
  { theme: ThemeType.SYSTEM, testID: IDS.SYSTEM_CHECKBOX },
];

/** The appearance of the application on this device. */
const Appearance = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // The stored choice, which can be the system's theme. That card is then checked, rather than the
  // light or dark one that the system currently uses.
  const chosen = useSettingsTheme();
  // The switch dispatches the opposite of the value from the latest render, so it relies on the
  // store to render it again after a press.
  const haptic = useHaptic();
  const chart = useChart();
  return (
    <Page hasPadding type={Page.TYPES.SCROLL}>
      <Section title={t('settings:appearance')}>
        <RadioGroup label={t('settings:appearance')} style={styles.themes}>
          {THEMES.map(({ theme, testID }) => (
            <CheckboxCard
              key={theme}
              onChange={() => dispatch(toggleTheme(theme))}
              testID={testID}
              text={t(`settings:${theme}`)}
              value={theme === chosen}
            />
          ))}
        </RadioGroup>
      </Section>
      <Section title={t('settings:haptic_feedback')}>
        <SwitchRow
          icon={<VibrateOutlined />}
          onChange={() => dispatch(setHapticSettings({ enabled: !haptic.enabled }))}
          testID={IDS.HAPTIC_SWITCH}
          text={t('settings:enable_haptic_feedback')}
          value={haptic.enabled}
        />
      </Section>
      <Section title={t('settings:charts')}>
        <SwitchRow
          icon={<AnimationOutlined />}
          iconSize={22}
          onChange={() => dispatch(setChartSettings({ animation: !chart.animation }))}
          testID={IDS.ANIMATION_SWITCH}
          text={t('settings:enable_chart_animation')}
          value={chart.animation}
        />
      </Section>
    </Page>
  );
};

/**
 * Its heading is of level 2, which lets screen readers jump from one group of settings to the
 * next.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Typography.Headline color="secondary" headingLevel={2} size="small">
      {title}
    </Typography.Headline>
    {children}
  </View>
);

type SwitchRowProps = {
  icon: ReactElement<object>;
  /**
   * Without it, the container of the icon uses its own default. The animation icon is set to 22.
   */
  iconSize?: number;
  text: string;
  value: boolean;
  /**
   * Gets no new value. The handlers above work it out from the current setting.
   */
  onChange: () => void;
  testID: string;
};

/**
 * The value, handler and test ID go straight to the switch. The text is used twice, as the visible
 * label and as the name that screen readers announce.
 */
const SwitchRow = ({ icon, iconSize, text, ...props }: SwitchRowProps) => (
  <Switch {...props} aria-label={text} classes={{ container: styles.row }}>
    <SvgContainer size={iconSize}>{icon}</SvgContainer>
    <Typography style={styles.text} weight="bold">
      {text}
    </Typography>
  </Switch>
);

export const AppearanceScreen = makeScreen(Appearance);

/**
 * The text of a row takes the width that the other contents leave, and a row may grow beyond its
 * minimum height if a long translation wraps.
 */
const styles = RStyleSheet.create({
  themes: { gap: 12 },
  section: { gap: 12, paddingTop: 16, paddingBottom: 16 },
  row: { gap: 12, minHeight: 48 },
  text: { flex: 1 },
});
