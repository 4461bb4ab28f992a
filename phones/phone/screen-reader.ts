import type { Props } from '../device/renderer.ts';
import { type Box, isField, isModal, isScroller, isText } from '../layout/box.ts';
import type { Layout } from '../layout/index.ts';
import { readFieldText } from '../layout/runs.ts';
import { readTexts } from './views.ts';

const isSwitch = ({ view }: Box) => view.viewName.endsWith('Switch');
const join = (texts: string[]) => texts.filter(Boolean).join(', ');

/** Returns the texts at which the screen reader of a phone stops, in their order. */
export const readAloud = ({ platform, listShown, readRoots }: Layout): string[] => {
  /** The last modal is above everything else. */
  const findModal = (boxes: Box[]): Box | undefined =>
    boxes.flatMap((box) => findModal(listShown(box)) ?? (isModal(box.view) ? [box] : [])).at(-1);

  /** What VoiceOver reads, by the rules of React Native's code for iOS. */
  const readOnIphone = (box: Box): string[] => {
    const { props, view } = box;
    if (props.accessibilityElementsHidden || props.opacity === 0) return [];
    const name = String(props.accessibilityLabel ?? '');
    if (isText(view)) return [name || readTexts(view).join('')];
    if (isField(view) || isSwitch(box)) return [name];
    const children = listShown(box);
    const inner = children.find((child) => child.props.accessibilityViewIsModal);
    const parts = (inner ? [inner] : children).flatMap(readOnIphone);
    return props.accessible ? [name || join(parts)] : parts;
  };

  /** The text that React Native gives to a view on Android. */
  const describe = (box: Box): string => {
    const { view, props } = box;
    const own = readDescription(props);
    if (own) return own;
    if (isText(view)) return readTexts(view).join('');
    if (isField(view)) return readFieldText(box) || String(props.placeholder ?? '');
    const isInside = (child: Box) => !isControl(child) && !isHidden(child);
    return join(listShown(box).filter(isInside).map(describe));
  };
  const toElements = (box: Box): Element[] => {
    const { view, props } = box;
    if (isHidden(box)) return [];
    const children = isText(view) ? [] : listShown(box).flatMap(toElements);
    const hasText = isText(view) || isField(view) || readDescription(props) !== '';
    const isOwn = hasText || isControl(box) || hasMeaning(props) || OWN.some((name) => props[name]);
    const importance = props.importantForAccessibility;
    if (importance === 'no' || !(isOwn || importance === 'yes')) return children;
    const text = hasText || hasMeaning(props) ? describe(box) : '';
    return [{ text, isControl: isControl(box), isScroller: isScroller(view), children }];
  };

  const roots = readRoots();
  const modal = findModal(roots);
  const shown = modal ? [modal] : roots;
  if (platform === 'ios') return shown.flatMap(readOnIphone);
  return shown.flatMap(toElements).flatMap((element) => readOnAndroid(element));
};

/** An element of Android's own tree, which leaves out views without a meaning. */
interface Element {
  text: string;
  isControl: boolean;
  isScroller: boolean;
  children: Element[];
}

const readDescription = ({ accessibilityLabel, accessibilityState, accessibilityValue }: Props) => {
  const { busy } = (accessibilityState ?? {}) as { busy?: boolean };
  const { text } = (accessibilityValue ?? {}) as { text?: string };
  return join([String(accessibilityLabel ?? ''), busy ? 'busy' : '', text ?? '']);
};
const isHidden = ({ props }: Box) =>
  props.importantForAccessibility === 'no-hide-descendants' || props.opacity === 0;
const isControl = (box: Box) =>
  Boolean(box.props.accessible || box.props.focusable) ||
  /^(image|toggle)?button$/.test(readRole(box.props) ?? '') ||
  isField(box.view) ||
  isSwitch(box) ||
  isScroller(box.view);

/** The other roles of browsers have no meaning on Android. */
const ROLES =
  /^(alert|button|checkbox|combobox|grid|heading|img|link|list|menu|menubar|menuitem|none|progressbar|radio|radiogroup|scrollbar|searchbox|slider|spinbutton|summary|switch|tab|tablist|timer|toolbar)$/;
const readRole = ({ role, accessibilityRole }: Props) =>
  role ? ROLES.exec(String(role))?.[0] : (accessibilityRole as string | undefined);
/** Without a text, such a view is described by all texts in it that aren't controls. */
const hasMeaning = (props: Props) =>
  Boolean(readRole(props) || props.accessibilityState || props.accessibilityActions);
/** A view with one of these has an element of its own. */
const OWN = ['role', 'testID', 'accessibilityLiveRegion'];

const isSpeaking = ({ text, children, isScroller: isList }: Element): boolean =>
  text !== '' || children.some((child) => !child.isControl && !isList && isSpeaking(child));

/** What TalkBack reads: a control or an entry of a list is read with everything in it. */
const readOnAndroid = (element: Element, outer?: Element, isInside = false): string[] => {
  const { text, children } = element;
  const isEntry = (inner: Element, list?: Element) =>
    inner.isControl || (Boolean(list?.isScroller) && isSpeaking(inner));
  const speak = (part: Element): string =>
    part.text || join(part.children.filter((inner) => !isEntry(inner, part)).map(speak));
  const isUnit = isEntry(element, outer);
  const isRead = isUnit ? isSpeaking(element) : !isInside && text !== '';
  return [
    ...(isRead ? [speak(element)] : []),
    ...children.flatMap((child) => readOnAndroid(child, element, isInside || isUnit)),
  ];
};
