import { I18nextProvider } from '@korvane/translations';
import { ColorScheme } from '@korvane/ui-kit';
import { type ComponentProps, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Slides } from '../../features/explanatory/Slides';
import { SafeAreaView } from '../../navigation/SafeAreaView';
import { ThemeWrapperView } from '../../theme/ThemeWrapperView';
import { useSystemColorScheme } from '../../theme/use-system-color-scheme';

type Props = {
  texts: ComponentProps<typeof I18nextProvider>['i18n'];
  /** Called with the number of the last slide. The application may still be loading then. */
  onFinish: (counter: number) => void;
};

/** The slides with only the providers that they need, so that little code is loaded for them. */
export const FirstVisit = ({ texts, onFinish }: Props) => {
  const system = useSystemColorScheme();
  // Set by a script in the page, if a theme was chosen on an earlier visit that ended at the
  // slides.
  const [chosen] = useState(document.documentElement.style.colorScheme);
  const scheme = chosen || system;
  const [isFinished, setIsFinished] = useState(false);
  return (
    <I18nextProvider i18n={texts}>
      <ThemeWrapperView
        activeColorScheme={scheme === ColorScheme.DARK ? ColorScheme.DARK : ColorScheme.LIGHT}
      >
        <SafeAreaProvider>
          <SafeAreaView>
            <Slides
              isWaiting={isFinished}
              onFinish={(counter) => {
                setIsFinished(true);
                onFinish(counter);
              }}
            />
          </SafeAreaView>
        </SafeAreaProvider>
      </ThemeWrapperView>
    </I18nextProvider>
  );
};
