import { useTranslatedData } from '@korvane/activities';
import type { RenderTree } from '@korvane/delta';
import type { TextInfoData, TextLimit } from './text-info-options';
import { getTextLines } from './text-lines';
import { useTextInfoData } from './use-text-info-data';

/** A text and its translation, as the cache returns them. */
export interface TranslatableText {
  deltaRenderTree?: unknown;
  translated?: { source_lang?: string | null; translatedDeltaRenderTree?: unknown } | null;
}

/** The text that is rendered, with its state. */
export interface ShownText {
  deltaRenderTree: RenderTree;
  textData: TextInfoData;
  isTranslated: boolean;
  isTranslateButtonShown: boolean;
  translateButtonText: string;
}

interface Options extends TextLimit {
  text: TranslatableText;
  isTranslated: boolean;
  isMeasured: boolean;
}

const getTree = (tree: unknown): RenderTree => (Array.isArray(tree) ? tree : []);

const getTranslation = ({ translated }: TranslatableText) =>
  getTree(translated?.translatedDeltaRenderTree);

export const hasTranslation = (text: TranslatableText): boolean => getTranslation(text).length > 0;

export const useShownText = ({ text, isTranslated, isMeasured, ...limit }: Options): ShownText => {
  const { contentDescription, translateButtonText } = useTranslatedData({
    isTranslated,
    lang: text.translated?.source_lang,
    translated_content: getTranslation(text),
    description: getTree(text.deltaRenderTree),
  });
  return {
    deltaRenderTree: contentDescription,
    textData: useTextInfoData({
      ...limit,
      lines: isMeasured ? getTextLines(contentDescription) : [],
    }),
    isTranslated,
    isTranslateButtonShown: hasTranslation(text),
    translateButtonText,
  };
};
