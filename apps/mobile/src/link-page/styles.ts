import { CoreColor } from '@korvane/ui-kit/constants';

const { BLACK, GRAY_100, GRAY_300, GRAY_400, GRAY_800, PERSIAN_BLUE, VERY_LIGHT_BLUE, WHITE } =
  CoreColor;

/** Sizes and places are those of the screens that follow. */
export const STYLES = `
  main {
    position: absolute;
    inset: 0;
    overflow: hidden;
    padding: env(safe-area-inset-top) 16px 0;
    color: light-dark(${BLACK}, ${WHITE});
    background: light-dark(${WHITE}, ${BLACK});
    font: 13px/1.5 Inter-Regular, system-ui, sans-serif;
  }
  header { display: flex; align-items: center; gap: 8px }
  img, i, hr { flex: none; border: 0; background: light-dark(${GRAY_100}, ${GRAY_800}) }
  img, i { width: 40px; aspect-ratio: 1; border-radius: 50% }
  h1, p, hr { margin: 0 }
  h1, b { font-family: Inter-Bold, system-ui, sans-serif; font-weight: 400 }
  h1 { font-size: 13px; line-height: 1.25 }
  p { color: light-dark(${GRAY_400}, ${GRAY_300}) }
  hr { width: 200px; height: 12px; margin: 20px 0 8px; border-radius: 6px }
  article { margin-top: 4px; white-space: pre-wrap; overflow-wrap: anywhere }
  .link { color: light-dark(${PERSIAN_BLUE}, ${VERY_LIGHT_BLUE}) }
  .post header { margin: 12px 0 16px 35px }
  .person header { display: block; margin-top: 69px }
  .person :is(img, i) { display: block; width: 91px; margin: 0 0 11px 5px }
  .person h1 { font-size: 32px; line-height: 1.35 }
  .person p { margin-top: 2px }
  .person article { margin-top: 17px; font-size: 15px }
  .instrument header { margin-top: 61px }
  .instrument :is(img, i) { width: 48px }
  .instrument h1 { font-size: 22px; line-height: 1.35 }
  .instrument hr { width: 100px; height: 24px; margin-top: 22px }
`;
