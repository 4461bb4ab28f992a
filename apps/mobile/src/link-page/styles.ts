import { CoreColor } from '@korvane/ui-kit/constants';

const {
  BLACK,
  GRAY_100,
  GRAY_300,
  GRAY_400,
  GRAY_700,
  GRAY_800,
  PERSIAN_BLUE,
  VERY_LIGHT_BLUE,
  WHITE,
} = CoreColor;

/** The same sizes and positions as on the screens. The build inserts the colours. */
export default `
  .instrument, .person, .post {
    position: absolute;
    inset: 0;
    display: flex;
    flex-direction: column;
    color: light-dark(${BLACK}, ${WHITE});
    background: light-dark(${WHITE}, ${BLACK});
    font: 13px/1.5 Inter-Regular, system-ui, sans-serif;
    -webkit-text-size-adjust: none;
  }
  header { flex: none; box-sizing: border-box; height: 64px; margin-top: env(safe-area-inset-top) }
  main { flex: 1; overflow: hidden auto; padding: 0 16px 40px; scrollbar-width: none; overscroll-behavior: contain }
  header > *, .title { display: flex; align-items: center; gap: 8px }
  img, i { flex: none; background: light-dark(${GRAY_100}, ${GRAY_800}) }
  .title > *, header * > :is(img, i) { flex: none; width: 40px; aspect-ratio: 1; border-radius: 50% }
  h1, h2, p, hr { margin: 0 }
  h1, h2, b, a, .bold { font-family: Inter-Bold, system-ui, sans-serif; font-weight: 400 }
  .italic { font-family: Inter-Italic, system-ui, sans-serif }
  .bold.italic { font-family: Inter-BoldItalic, system-ui, sans-serif }
  h1 { font-size: 13px; line-height: 1.25; margin-top: 1px }
  h2 { font-size: 15px; line-height: 1.35 }
  p, small { color: light-dark(${GRAY_400}, ${GRAY_300}) }
  h1, p { overflow: hidden; text-overflow: ellipsis; white-space: nowrap }
  hr { height: 1px; margin: 16px -16px; border: 0; background: light-dark(${GRAY_100}, ${GRAY_700}) }
  a { color: light-dark(${PERSIAN_BLUE}, ${VERY_LIGHT_BLUE}); text-decoration: none }
  a[aria-busy] { opacity: .5 }
  header a { color: inherit }
  header p { font-family: Inter-Regular, system-ui, sans-serif }
  article, .about { white-space: pre-wrap; overflow-wrap: anywhere }
  article { padding-top: 8px }
  article h2 { display: inline; vertical-align: -.125px }
  .below { display: inline-block; height: 18px }
  .marked { padding-right: 22px }
  .about { display: -webkit-box; overflow: hidden; font-size: 15px; -webkit-box-orient: vertical; -webkit-line-clamp: 3 }
  .item { display: flex }
  .item::before {
    content: '';
    flex: none;
    box-sizing: border-box;
    width: 4px;
    height: 4px;
    margin: 8px 10px 0 5px;
    border: 2px solid;
    border-radius: 50%;
  }
  .inner::before { margin-left: 20px; border-width: 1px }
  .original { height: 29.5px }
  .picture, .tile { display: block; margin-top: 10px; border-radius: 6px }
  .tile { display: inline-block; width: calc(50% - 5px); height: 150px; vertical-align: top }
  .tile:nth-of-type(odd):last-of-type { width: 100% }
  .tile:nth-of-type(even) { margin-left: 10px }
  .post header { height: 60px; padding: 12px 16px 0 51px }
  .cover { height: 128px; margin: 0 -16px -50px; background: light-dark(${GRAY_100}, ${GRAY_800}) }
  .portrait { position: relative; display: block; box-sizing: border-box; width: 101px; aspect-ratio: 1; border: 5px solid light-dark(${GRAY_100}, ${GRAY_800}); border-radius: 50% }
  .high { padding: 1.5px 0 }
  .person header { height: calc(64px / var(--scale)) }
  .person h1 { margin-top: 6px; font-size: 32px; line-height: 1.35 }
  .person .about { margin-top: 16px }
  .counts { display: flex; color: light-dark(${GRAY_400}, ${GRAY_300}); font-size: 15px; align-items: center; height: 22.5px; white-space: pre }
  .counts a { display: flex; gap: 5px; color: inherit; font-size: 13px; font-family: Inter-Regular, system-ui, sans-serif }
  .counts b { color: light-dark(${BLACK}, ${WHITE}) }
  .instrument header { height: 61px }
  .title { min-height: 50px }
  .title > :is(img, i) { width: 48px }
  .title > div { flex: 1; width: auto; aspect-ratio: auto; border-radius: 0 }
  .instrument h1 { margin: 0; font-size: 22px; line-height: 1.35; white-space: normal }
  .price { display: flex; align-items: flex-end; height: 40px; margin-top: 12px; font: 15px IBMPlexMono-Regular, ui-monospace, monospace }
  i.price { width: 128px; height: 24px; margin-top: 28px; border-radius: 12px }
  .integer { font-size: 32px }
  .first.currency { letter-spacing: 4px }
  .chart { height: 346px }
  small { display: block; height: 15px; margin-top: 12px; font-size: 10px; text-align: center }
  .tabs { height: 151px }
  .instrument h2 { margin: 0 0 10px; font-size: 22px }
`;
