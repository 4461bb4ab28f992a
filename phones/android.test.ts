import { LOW_SCREENS } from './phone/screens.ts';
import { walkThrough } from './walk-through.ts';

await walkThrough('android', LOW_SCREENS.android);
