import { type TextKey, useTranslation } from '@korvane/translations';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ReactNode, useLayoutEffect } from 'react';
import { HeaderPart } from './HeaderPart';

/*
 * These components can be used anywhere in a screen. They draw nothing there, but set a part of the
 * screen's header. That part stays when the component is unmounted.
 */

type Props = { children?: ReactNode };

export const HeaderTitle = ({ title, children }: Props & { title?: string }) => {
  const { setOptions } = useNavigation();
  useLayoutEffect(() => {
    const content = children ?? title;
    setOptions({
      headerShown: true,
      headerTitle: typeof content === 'string' ? content : () => content,
    });
  }, [setOptions, title, children]);
  return null;
};

export const HeaderTitleTranslated = ({ i18nKey }: { i18nKey: TextKey }) => {
  const { t } = useTranslation();
  return <HeaderTitle title={t(i18nKey)} />;
};

const createSetter =
  (getOptions: (children: ReactNode) => NativeStackNavigationOptions) =>
  ({ children }: Props) => {
    const { setOptions } = useNavigation();
    useLayoutEffect(() => setOptions(getOptions(children)), [setOptions, children]);
    return null;
  };

/** Replaces the whole header. */
export const Header = createSetter((children) => ({ headerShown: true, header: () => children }));
export const HeaderLeft = createSetter((children) => ({ headerLeft: () => children }));
export const HeaderRight = createSetter((children) => ({
  headerRight: () => children && <HeaderPart side="right">{children}</HeaderPart>,
}));
/** @public */
export const HeaderBackground = createSetter((children) => ({ headerBackground: () => children }));
