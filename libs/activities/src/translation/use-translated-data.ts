import { useTranslation } from '@korvane/translations';
import { useState } from 'react';

interface ButtonOptions {
  isTranslated: boolean;
  /** The language in which the text was written. */
  lang?: string | null;
}

export const useTranslatedButtonText = ({ isTranslated, lang }: ButtonOptions): string => {
  const { i18n, t } = useTranslation();
  if (!lang) return '';
  if (!isTranslated) return t('activities:see_translation');
  const name = `languages:${lang.toUpperCase()}` as const;
  return t('activities:see_origin', { lang: i18n.exists(name) ? t(name) : '' });
};

interface Texts<Text> {
  translated_content: Text;
  description: Text;
}

/** The original or translated text, and the label of the button that switches between them. */
export const useTranslatedData = <Text>({
  isTranslated,
  lang,
  translated_content,
  description,
}: ButtonOptions & Texts<Text>) => ({
  contentDescription: isTranslated ? translated_content : description,
  translateButtonText: useTranslatedButtonText({ isTranslated, lang }),
});

type ContentOptions<Text> = Pick<ButtonOptions, 'lang'> &
  Texts<Text> & { hasTranslatedContent: boolean };

/** The same with a state of its own. A text that has a translation is shown translated first. */
export const useTranslatedContent = <Text>({
  hasTranslatedContent,
  ...texts
}: ContentOptions<Text>) => {
  const [isTranslated, setIsTranslated] = useState(hasTranslatedContent);
  return {
    ...useTranslatedData({ ...texts, isTranslated }),
    isTranslated,
    isTranslateButtonShown: hasTranslatedContent,
    onTranslate: () => setIsTranslated((current) => !current),
  };
};
