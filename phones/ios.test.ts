import { USUAL_SCREENS } from './phone/screens.ts';
import { walkThrough } from './walk-through.ts';

await walkThrough('ios', USUAL_SCREENS.ios);
