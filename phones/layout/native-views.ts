import type { Platform } from '../device/host.ts';
import type { Props, ViewNode } from '../device/renderer.ts';
import type { Screen } from '../device/screen.ts';
import { type Box, findAround, isModal } from './box.ts';
import { isInSight } from './sight.ts';
import type { Frame } from './yoga.ts';

const isScreen = ({ viewName }: ViewNode) => /^RNS(Modal)?Screen$/.test(viewName);
const isHeader = ({ viewName }: ViewNode) => viewName === 'RNSScreenStackHeaderConfig';

/** The distance between a header's ends and its buttons. */
const HEADER_PADDING = 16;
const SHEET_BAR_HEIGHT = 56;

/** The padding of Android's text fields, as far as React defines no other. */
const padField = (props: Props): Props => {
  const has = (...names: string[]) => names.some((name) => props[`padding${name}`] !== undefined);
  return {
    ...(!has('', 'Horizontal', 'Left', 'Start') && { paddingLeft: 4 }),
    ...(!has('', 'Horizontal', 'Right', 'End') && { paddingRight: 4 }),
    ...(!has('', 'Vertical', 'Top') && { paddingTop: 10 }),
    ...(!has('', 'Vertical', 'Bottom') && { paddingBottom: 11 }),
  };
};

/** Simulates how native code lays out its own views, such as the headers of screens. */
export const createNativeViews = (platform: Platform, screen: Screen) => {
  const { insets } = screen;
  const barHeight = platform === 'ios' ? 44 : 56;
  /** On iOS, modal screens are sheets below the upper edge. */
  const isSheet = ({ view }: Box) =>
    platform === 'ios' && isScreen(view) && view.props.stackPresentation === 'modal';
  const isInSheet = (box: Box) => Boolean(findAround(box, isSheet));

  /** The height of the status bar above a header, as far as the header makes room for it. */
  const readStatusBarHeight = (header: ViewNode, screen?: Box) => {
    const { consumeTopInset, legacyTopInsetBehavior } = header.props;
    if (platform === 'ios') return screen && isInSheet(screen) ? 0 : insets.top;
    return consumeTopInset || legacyTopInsetBehavior ? insets.top : 0;
  };
  const readBarHeight = (box: Box) => (isInSheet(box) ? SHEET_BAR_HEIGHT : barHeight);
  const readHeaderHeight = (screen: Box) => {
    const header = screen.view.children.find(isHeader);
    if (!header || header.props.hidden) return 0;
    return readBarHeight(screen) + readStatusBarHeight(header, screen);
  };

  const adaptHeader = (box: Box): Props => {
    const { translucent, hidden } = box.view.props;
    const isAbove = platform === 'android' && !translucent;
    return {
      position: 'absolute',
      left: 0,
      top: isAbove ? -barHeight : readStatusBarHeight(box.view, box.parent),
      width: screen.width,
      height: readBarHeight(box),
      alignItems: 'center',
      paddingHorizontal: HEADER_PADDING,
      display: hidden ? 'none' : 'flex',
    };
  };

  /** The content of a screen is below its header. */
  const adaptToHeader = ({ parent, view }: Box): Props => {
    const screen = findAround(parent, (box) => isScreen(box.view));
    const { top } = (view.props.edges ?? {}) as { top?: boolean };
    return top && screen ? { marginTop: readHeaderHeight(screen) } : {};
  };

  /** The content of these views stays within the part of the screen that isn't the system's. */
  const adaptToInsets = (props: Props): Props => {
    const edges = (props.edges ?? {}) as Record<string, string>;
    const pad = (edge: 'top' | 'bottom', name: 'Top' | 'Bottom') => {
      if (edges[edge] === 'off') return {};
      if (props.mode === 'margin') return { [`margin${name}`]: insets[edge] };
      const own = Number(props[`padding${name}`] ?? props.paddingVertical ?? props.padding ?? 0);
      const padding = edges[edge] === 'maximum' ? Math.max(insets[edge], own) : insets[edge] + own;
      return { [`padding${name}`]: padding };
    };
    return { ...pad('top', 'Top'), ...pad('bottom', 'Bottom') };
  };

  /** Returns the style that the native code adds to the one from React. */
  const adapt = (box: Box): Props => {
    const { view, props } = box;
    if (isModal(view))
      return { position: 'absolute', left: 0, top: 0, width: screen.width, height: screen.height };
    if (isHeader(view)) return adaptHeader(box);
    if (isSheet(box)) return { top: insets.top + 10 };
    if (isScreen(view) && platform === 'android') {
      const header = view.children.find(isHeader);
      return header && !header.props.translucent ? { top: readHeaderHeight(box) } : {};
    }
    if (view.viewName === 'RNSSafeAreaView') return adaptToHeader(box);
    if (view.viewName === 'RNCSafeAreaView') return adaptToInsets(props);
    if (view.viewName === 'AndroidTextInput') return padField(props);
    return {};
  };

  const coversOthers = (box: Box) =>
    !isSheet(box) && !/transparent|overFullScreen/i.test(String(box.props.stackPresentation));

  /** Returns the views within another one, without covered screens and those of other tabs. */
  const listShown = ({ view, children }: Box): Box[] => {
    const shown = children.filter(
      ({ props }) => props.display !== 'none' && props.activityState !== 0,
    );
    if (view.viewName !== 'RNSScreenStack') return shown;
    return children.slice(Math.max(0, children.findLastIndex(coversOthers)));
  };
  const isListed = (box: Box): boolean =>
    !box.parent || (listShown(box.parent).includes(box) && isListed(box.parent));

  return {
    adapt,
    isSheet,
    readHeaderHeight,
    listShown,
    isListed,
    isShown: (box: Box) => isListed(box) && isInSight(box, screen),
    /** Native code places the buttons and the title of a header by itself. */
    place({ view, parent, props }: Box, frame: Frame): Frame {
      if (!parent || view.viewName !== 'RNSScreenStackHeaderSubview') return frame;
      const room = screen.width - frame.width;
      if (props.type === 'center') return { ...frame, x: room / 2 };
      return { ...frame, x: props.type === 'right' ? room - HEADER_PADDING : HEADER_PADDING };
    },
  };
};
