import { useMountEffect } from '@korvane/utils';
import { Provider } from 'react-redux';
import { ErrorFallback, type ErrorFallbackProps } from '../navigation/ErrorFallback';
import { services } from './services';
import { hideSplash } from './splash';
import { ThemeWrapper } from './ThemeWrapper';

/** Stands where the whole application was; nothing of what surrounds a screen is left. */
export const RootFallback = (props: ErrorFallbackProps) => {
  useMountEffect(hideSplash);
  return (
    <Provider store={services.store}>
      <ThemeWrapper>
        <ErrorFallback {...props} />
      </ThemeWrapper>
    </Provider>
  );
};
