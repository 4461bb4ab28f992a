import { getScale } from '@korvane/ui-kit';
import { create } from './elements';
import { handOver } from './hand-over';
import styles from './styles';

/** The beginning of what a link names. */
export interface Preview {
  kind: 'instrument' | 'person' | 'post';
  /** Stays in sight while the rest is scrolled. */
  bar?: Node;
  content: Parameters<typeof create>[2][];
}

/**
 * Stands where the splash was, with each thing where its screen will have it. Behind a closed root,
 * nobody who looks for the screen's own texts finds these.
 */
export const showPreview = ({ kind, bar, content }: Preview) => {
  const splash = document.querySelector<HTMLElement>('#splash');
  // The application was quicker.
  if (!splash || splash.inert) return;
  const main = create('main', {}, ...content);
  const page = create('div', { className: kind }, create('header', {}, bar), main);
  const scale = String(getScale({ width: innerWidth, height: innerHeight }));
  page.style.zoom = scale;
  // Some headers are as high on every screen.
  page.style.setProperty('--scale', scale);
  const root = splash.attachShadow({ mode: 'closed' });
  root.append(create('style', {}, styles), page);
  splash.dataset.preview = kind;
  handOver(splash, root, main);
};
