import { useMountEffect } from '@korvane/utils';
import { Provider } from 'react-redux';
import { ThemeWrapper } from '../components/ThemeWrapper';
import { ErrorFallback, type ErrorFallbackProps } from '../navigation/ErrorFallback';
import { leaveLink } from '../navigation/linked-screen';
import { services } from '../store/services';
import { hideSplash } from './splash';

/** Stands where the whole application was; nothing of what surrounds a screen is left. */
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
