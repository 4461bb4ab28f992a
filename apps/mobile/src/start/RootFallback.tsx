import { useMountEffect } from '@korvane/utils';
import { Provider } from 'react-redux';
import { ThemeWrapper } from '../components/ThemeWrapper';
import { ErrorFallback, type ErrorFallbackProps } from '../navigation/ErrorFallback';
import { leaveLink } from '../navigation/linked-screen';
import { services } from '../store/services';
import { hideSplash } from './splash';

/**
 * Replaces the whole application after an error. It needs its own providers, because none is left.
 */
export const RootFallback = (props: ErrorFallbackProps) => {
  useMountEffect(() => {
    leaveLink();
    hideSplash();
  });
  return (
    <Provider store={services.store}>
      <ThemeWrapper>
        <ErrorFallback {...props} />
      </ThemeWrapper>
    </Provider>
  );
};
