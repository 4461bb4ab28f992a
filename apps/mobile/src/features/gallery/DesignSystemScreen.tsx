/*
 * Puts the gallery's sections on one scrollable page, below buttons that change the colour scheme
 * and the language. The scheme is local state handed to ThemeWrapperView, so it applies to what is
 * inside that wrapper. The language is dispatched to the store instead, so it isn't limited to
 * this screen. An optional route parameter picks a single section by its key in getSections.
 */
import { SUPPORTED_LANGUAGES } from '@korvane/translations';
import { Button, ColorScheme, createDynamicStyles, useTheme } from '@korvane/ui-kit';
import { type ComponentType, type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { useLocale } from '../../store/selectors/settings';
import { setLocale } from '../../store/settings-slice';
import { ThemeWrapperView } from '../../theme/ThemeWrapperView';
import { ButtonSection } from './ButtonSection';
import { ChartSection } from './ChartSection';
import { ControlSection } from './ControlSection';
import { DisplaySection } from './DisplaySection';
import { ElementSection } from './ElementSection';
import { IconSection } from './IconSection';
import { InputSection } from './InputSection';
import { LongTextSection } from './LongTextSection';
import { MentionSection } from './MentionSection';
import { OrderSection } from './OrderSection';
import { ReturnSection } from './ReturnSection';
import { RichTextSection } from './RichTextSection';
import { Row } from './Section';
import { SheetSection } from './SheetSection';
import { TabSection } from './TabSection';
import { TypographySection } from './TypographySection';

/** A function, so that the sections' modules run when the gallery opens, not when it is loaded. */
const getSections = (): Record<string, ComponentType> => ({
  typography: TypographySection,
  texts: LongTextSection,
  posts: RichTextSection,
  buttons: ButtonSection,
  display: DisplaySection,
  inputs: InputSection,
  mentions: MentionSection,
  elements: ElementSection,
  charts: ChartSection,
  sheets: SheetSection,
  tabs: TabSection,
  order: OrderSection,
  controls: ControlSection,
  returns: ReturnSection,
  icons: IconSection,
});

type Props = {
  /** The name of a section shows only that one, such as /gallery?section=charts */
  route?: { params?: { section?: string } };
};

/** Shows all components of the design system in their sizes, colours and states, for developers. */
export const DesignSystemScreen = ({ route }: Props) => {
  // The surrounding theme supplies only the initial value; a later change of it doesn't reach this
  // state.
  const [scheme, setScheme] = useState<ColorScheme>(useTheme().colorScheme);
  // Both the route and its params may be missing. Without a name, or with an empty one, all
  // sections are shown; an unknown name leaves just the two buttons.
  const { section } = route?.params ?? {};
  // The button is labelled with the scheme it switches to, not the current one.
  const other = scheme === ColorScheme.LIGHT ? ColorScheme.DARK : ColorScheme.LIGHT;
  return (
    <ThemeWrapperView activeColorScheme={scheme}>
      <Page>
        <Row>
          <Button onPress={() => setScheme(other)} type="outlined">
            {other}
          </Button>
          <LanguageSwitch />
        </Row>
        {Object.entries(getSections()).map(
          ([name, Section]) => (!section || name === section) && <Section key={name} />,
        )}
      </Page>
    </ThemeWrapperView>
  );
};

/** Changes to the next language. Missing texts are shown in English. */
const LanguageSwitch = () => {
  const dispatch = useDispatch();
  const locale = useLocale();
  // Widened to strings, so that indexOf accepts the locale whatever its type is.
  const languages: readonly string[] = SUPPORTED_LANGUAGES;
  // The remainder wraps from the last language to the first: with three languages, index 2 gives 3
  // % 3 = 0. A locale that isn't in the list has index -1 and also leads to the first one. The
  // fallback satisfies the type of an indexed access.
  const next = languages[(languages.indexOf(locale) + 1) % languages.length] ?? locale;
  return (
    <Button onPress={() => dispatch(setLocale(next))} type="outlined">
      {next}
    </Button>
  );
};

/**
 * A component of its own, so that useStyles runs below ThemeWrapperView. Called in
 * DesignSystemScreen, the hook would run outside the wrapper and miss the scheme chosen there.
 */
const Page = ({ children }: { children: ReactNode }) => {
  const styles = useStyles();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  page: { flex: 1, backgroundColor: palette.backgroundBody },
  content: { padding: 16, gap: 32 },
}));
