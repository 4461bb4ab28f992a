import type { SelectableLanguage } from './supported-languages';

/** The languages of posts that users can choose, in the order of the settings. */
export const SUPPORTED_FEED_LANGUAGES = [
  { emoji: '🇬🇧', name: 'languages:EN', value: 'en' },
  { emoji: '🇩🇪', name: 'languages:DE', value: 'de' },
  { emoji: '🇧🇷', name: 'languages:BR', value: 'pt-BR' },
  { emoji: '🇭🇷', name: 'languages:HR', value: 'hr' },
  { emoji: '🇨🇿', name: 'languages:CS', value: 'cs' },
  { emoji: '🇨🇳', name: 'languages:ZH', value: 'zh' },
  { emoji: '🇩🇰', name: 'languages:DA', value: 'da' },
  { emoji: '🇳🇱', name: 'languages:NL', value: 'nl' },
  { emoji: '🇫🇮', name: 'languages:FI', value: 'fi' },
  { emoji: '🇫🇷', name: 'languages:FR', value: 'fr' },
  { emoji: '🇮🇹', name: 'languages:IT', value: 'it' },
  { emoji: '🇱🇺', name: 'languages:LB', value: 'lb' },
  { emoji: '🇳🇴', name: 'languages:NO', value: 'nn' },
  { emoji: '🇵🇱', name: 'languages:PL', value: 'pl' },
  { emoji: '🇵🇹', name: 'languages:PT', value: 'pt' },
  { emoji: '🇷🇺', name: 'languages:RU', value: 'ru' },
  { emoji: '🇷🇸', name: 'languages:SR', value: 'sr' },
  { emoji: '🇪🇸', name: 'languages:ES', value: 'es' },
  { emoji: '🇸🇪', name: 'languages:SV', value: 'sv' },
  { emoji: '🇹🇷', name: 'languages:TR', value: 'tr' },
  { emoji: '🇺🇦', name: 'languages:UK', value: 'uk' },
] as const satisfies readonly SelectableLanguage[];
