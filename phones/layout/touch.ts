import type { Platform } from '../device/host.ts';
import { type Box, isBoxless, isCutting, type Point } from './box.ts';
import type { Layout } from './index.ts';
import { toInside } from './transforms.ts';

/** React Native creates no native view for one that only lays out others. */
const containsViews = ({ view, props, animated }: Box, platform: Platform) =>
  view.viewName !== 'RCTView' ||
  props.collapsable === false ||
  props.collapsableChildren === false ||
  /^(box-only|none)$/.test(String(props.pointerEvents)) ||
  (props.opacity ?? 1) !== 1 ||
  props.transform !== undefined ||
  props.zIndex !== undefined ||
  (props.overflow ?? 'visible') !== 'visible' ||
  (props.importantForAccessibility ?? 'auto') !== 'auto' ||
  OWN_VIEW.some((name) => props[name]) ||
  (platform === 'android' && Boolean(props.elevation)) ||
  Object.keys(props).some((name) => TOUCH.test(name) && props[name]) ||
  Object.keys(animated).length > 0;
const OWN_VIEW = [
  'nativeID',
  'accessible',
  'shadowColor',
  'mixBlendMode',
  'accessibilityViewIsModal',
  'accessibilityElementsHidden',
  'removeClippedSubviews',
];
const TOUCH = /^on(Touch|Start|Move|Responder|Pointer|Click)/;

/** Such a view is drawn behind the others that it lays out, and doesn't contain them. */
const isDrawn = ({ props }: Box, platform: Platform) =>
  Boolean(props.backgroundColor || props.testID || props.boxShadow) ||
  Boolean(props.experimental_backgroundImage) ||
  Object.keys(props).some((name) => /^border\w*Width$/.test(name)) ||
  (platform === 'android' && Boolean(props.focusable || props.nativeBackgroundAndroid));

interface NativeView {
  box: Box;
  /** The place of its parent within the nearest native view. */
  place: Point;
  isEmpty: boolean;
}

/** The height of a view above its siblings. */
const readOrder = ({ view, props }: Box) => {
  if (view.viewName === 'RNSScreenStackHeaderConfig') return Infinity;
  return props.position === 'static' ? 0 : Number(props.zIndex ?? 0);
};

/** By how much a touch can miss the view. */
const readSlop = ({ props: { hitSlop } }: Box) => {
  const all = typeof hitSlop === 'number' ? hitSlop : 0;
  return { top: all, bottom: all, left: all, right: all, ...(hitSlop as object) };
};

/**
 * Finds the topmost view at a point of the screen, by the rules of React Native's native code:
 * `hitTest` on iOS and `TouchTargetHelper` on Android.
 */
export const findTouched = (layout: Layout, point: Point): Box | undefined => {
  const { platform, screen, listShown } = layout;
  if (point.x < 0 || point.y < 0 || point.x >= screen.width || point.y >= screen.height)
    return undefined;

  /** The native views within others: the last one is on top. */
  const listNativeViews = (outer: Box): NativeView[] => {
    const found: NativeView[] = [];
    const add = (parent: Box, place: Point) => {
      for (const box of listShown(parent)) {
        if (box.isLayer) continue;
        if (isBoxless(box)) add(box, place);
        else if (containsViews(box, platform)) found.push({ box, place, isEmpty: false });
        else {
          if (isDrawn(box, platform)) found.push({ box, place, isEmpty: true });
          add(box, { x: place.x + box.frame.x, y: place.y + box.frame.y });
        }
      }
    };
    add(outer, { x: 0, y: 0 });
    return found.toSorted((a, b) => readOrder(a.box) - readOrder(b.box) || 0);
  };

  /** The point is relative to the view. */
  const findIn = (box: Box, at: Point, isEmpty = false): Box | undefined => {
    const { props, frame, offset } = box;
    const mode = props.pointerEvents ?? 'auto';
    if (mode === 'none') return undefined;
    if (platform === 'ios' && Number(props.opacity ?? 1) < 0.01) return undefined;
    const slop = readSlop(box);
    const isInside =
      at.x >= -slop.left &&
      at.y >= -slop.top &&
      at.x < frame.width + slop.right &&
      at.y < frame.height + slop.bottom;
    const own = isInside && mode !== 'box-none' ? box : undefined;
    if (mode === 'box-only' || isEmpty) return own;
    if (!isInside && isCutting(box)) return undefined;
    for (const inner of listNativeViews(box).toReversed()) {
      const { place } = inner;
      const here = { x: at.x + offset.x - place.x, y: at.y + offset.y - place.y };
      const there = toInside(inner.box, here);
      const found = there && findIn(inner.box, there, inner.isEmpty);
      if (found) return found;
    }
    return own;
  };

  const listLayers = (box: Box): Box[] =>
    listShown(box).flatMap((child) => [...(child.isLayer ? [child] : []), ...listLayers(child)]);
  const roots = layout.readRoots();
  const layer = roots.flatMap(listLayers).at(-1);
  const bases = layer ? [layer] : roots.toReversed();
  for (const base of bases) {
    const inside = toInside(base, point);
    const found = inside && findIn(base, inside);
    if (found) return found;
  }
  return layer;
};
