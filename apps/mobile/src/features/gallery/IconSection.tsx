/*
 * Draws the icons of the UI kit side by side, so that they can be compared in one colour under one
 * heading. The icons in the `ICONS` map go through one loop, which wraps them all alike, while two
 * more are written out after it because they need dimensions of their own. Colour and measurements
 * are given to the `SvgContainer` around an icon, never to the icon itself. The component holds no
 * state: what it shows follows from the map and from the palette of the current theme. `Section`
 * supplies the heading and `Row` the wrapping line in which the icons stand.
 */
import { useTheme } from '@korvane/ui-kit';
import { AlertTriangleOutlined } from '@korvane/ui-kit/icons/AlertTriangleOutlined';
import { AnimationOutlined } from '@korvane/ui-kit/icons/AnimationOutlined';
import { Apple } from '@korvane/ui-kit/icons/Apple';
import { ArrowDownUnderlineOutlined } from '@korvane/ui-kit/icons/ArrowDownUnderlineOutlined';
import { ArrowLeftOutlined } from '@korvane/ui-kit/icons/ArrowLeftOutlined';
import { ArrowRightOutlined } from '@korvane/ui-kit/icons/ArrowRightOutlined';
import { ArrowsDifferentDirectionsOutlined } from '@korvane/ui-kit/icons/ArrowsDifferentDirectionsOutlined';
import { ArrowUpUnderlineOutlined } from '@korvane/ui-kit/icons/ArrowUpUnderlineOutlined';
import { BankOutlined } from '@korvane/ui-kit/icons/BankOutlined';
import { BellOffOutlined } from '@korvane/ui-kit/icons/BellOffOutlined';
import { BellOutlined } from '@korvane/ui-kit/icons/BellOutlined';
import { CalendarOutlined } from '@korvane/ui-kit/icons/CalendarOutlined';
import { CameraOutlined } from '@korvane/ui-kit/icons/CameraOutlined';
import { ChartOutlined } from '@korvane/ui-kit/icons/ChartOutlined';
import { CheckOutlined } from '@korvane/ui-kit/icons/CheckOutlined';
import { ChevronDownOutlined } from '@korvane/ui-kit/icons/ChevronDownOutlined';
import { ChevronLeftOutlined } from '@korvane/ui-kit/icons/ChevronLeftOutlined';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { ChevronUpOutlined } from '@korvane/ui-kit/icons/ChevronUpOutlined';
import { CircleSlashedOutlined } from '@korvane/ui-kit/icons/CircleSlashedOutlined';
import { ConsumerOutlined } from '@korvane/ui-kit/icons/ConsumerOutlined';
import { CpuOutlined } from '@korvane/ui-kit/icons/CpuOutlined';
import { CrossOutlined } from '@korvane/ui-kit/icons/CrossOutlined';
import { DollarOutlined } from '@korvane/ui-kit/icons/DollarOutlined';
import { ExclamationMarkCircled } from '@korvane/ui-kit/icons/ExclamationMarkCircled';
import { EyeOffOutlined } from '@korvane/ui-kit/icons/EyeOffOutlined';
import { EyeOutlined } from '@korvane/ui-kit/icons/EyeOutlined';
import { Facebook } from '@korvane/ui-kit/icons/Facebook';
import { FileTextOutlined } from '@korvane/ui-kit/icons/FileTextOutlined';
import { FireOutlined } from '@korvane/ui-kit/icons/FireOutlined';
import { FlagOutlined } from '@korvane/ui-kit/icons/FlagOutlined';
import { FriendReferOutlined } from '@korvane/ui-kit/icons/FriendReferOutlined';
import { GifOutlined } from '@korvane/ui-kit/icons/GifOutlined';
import { Google } from '@korvane/ui-kit/icons/Google';
import { HammerOutlined } from '@korvane/ui-kit/icons/HammerOutlined';
import { HeartOutlined } from '@korvane/ui-kit/icons/HeartOutlined';
import { HelpCircleOutlined } from '@korvane/ui-kit/icons/HelpCircleOutlined';
import { HoldingOutlined } from '@korvane/ui-kit/icons/HoldingOutlined';
import { HomeOutlined } from '@korvane/ui-kit/icons/HomeOutlined';
import { ImageOutlined } from '@korvane/ui-kit/icons/ImageOutlined';
import { IndividualizeOutlined } from '@korvane/ui-kit/icons/IndividualizeOutlined';
import { IndustryOutlined } from '@korvane/ui-kit/icons/IndustryOutlined';
import { InfoOutlined } from '@korvane/ui-kit/icons/InfoOutlined';
import { KorvaneLogo } from '@korvane/ui-kit/icons/KorvaneLogo';
import { ListOutlined } from '@korvane/ui-kit/icons/ListOutlined';
import { LockOutlined } from '@korvane/ui-kit/icons/LockOutlined';
import { LogOutOutlined } from '@korvane/ui-kit/icons/LogOutOutlined';
import { MailOutlined } from '@korvane/ui-kit/icons/MailOutlined';
import { MaterialsOutlined } from '@korvane/ui-kit/icons/MaterialsOutlined';
import { MenuOutlined } from '@korvane/ui-kit/icons/MenuOutlined';
import { MessageOutlined } from '@korvane/ui-kit/icons/MessageOutlined';
import { MoreOutlined } from '@korvane/ui-kit/icons/MoreOutlined';
import { NegativeNoWhitespace } from '@korvane/ui-kit/icons/NegativeNoWhitespace';
import { NotFoundOutlined } from '@korvane/ui-kit/icons/NotFoundOutlined';
import { PauseCircled } from '@korvane/ui-kit/icons/PauseCircled';
import { PercentOutlined } from '@korvane/ui-kit/icons/PercentOutlined';
import { PieChartOutlined } from '@korvane/ui-kit/icons/PieChartOutlined';
import { PlusCircled } from '@korvane/ui-kit/icons/PlusCircled';
import { PlusOutlined } from '@korvane/ui-kit/icons/PlusOutlined';
import { PositiveNoWhitespace } from '@korvane/ui-kit/icons/PositiveNoWhitespace';
import { QrCodeOutlined } from '@korvane/ui-kit/icons/QrCodeOutlined';
import { RefreshOutlined } from '@korvane/ui-kit/icons/RefreshOutlined';
import { RemoveUserOutlined } from '@korvane/ui-kit/icons/RemoveUserOutlined';
import { SearchOutlined } from '@korvane/ui-kit/icons/SearchOutlined';
import { SendOutlined } from '@korvane/ui-kit/icons/SendOutlined';
import { ShoppingBagOutlined } from '@korvane/ui-kit/icons/ShoppingBagOutlined';
import { StackOfCoinsOutlined } from '@korvane/ui-kit/icons/StackOfCoinsOutlined';
import { StackOfCoinsWithStarOutlined } from '@korvane/ui-kit/icons/StackOfCoinsWithStarOutlined';
import { StarFilled } from '@korvane/ui-kit/icons/StarFilled';
import { StarInCircleOutlined } from '@korvane/ui-kit/icons/StarInCircleOutlined';
import { StarOutlined } from '@korvane/ui-kit/icons/StarOutlined';
import { TrashOutlined } from '@korvane/ui-kit/icons/TrashOutlined';
import { UserOutlined } from '@korvane/ui-kit/icons/UserOutlined';
import { UsersOutlined } from '@korvane/ui-kit/icons/UsersOutlined';
import { VibrateOutlined } from '@korvane/ui-kit/icons/VibrateOutlined';
import { WifiOffOutlined } from '@korvane/ui-kit/icons/WifiOffOutlined';
import { WifiOutlined } from '@korvane/ui-kit/icons/WifiOutlined';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import { ZapOutlined } from '@korvane/ui-kit/icons/ZapOutlined';
import { SvgContainer } from '../../controls/SvgContainer';
import { Row, Section } from './Section';

/**
 * The shorthand properties make the imported name both the key and the label of an entry:
 * `HomeOutlined` stands for `{ HomeOutlined: HomeOutlined }`. The order here is the order on the
 * screen, because `Object.entries` returns such string keys in the order in which they were
 * written; the imports above are sorted differently and have no influence on it. An icon therefore
 * needs both an import and an entry here to appear in the loop. `NotFoundOutlined` and
 * `KorvaneLogo` are left out on purpose of layout: an entry here would draw them with the
 * container's default dimensions.
 */
const ICONS = {
  HomeOutlined,
  SearchOutlined,
  ChartOutlined,
  FireOutlined,
  PieChartOutlined,
  ListOutlined,
  StarOutlined,
  StarFilled,
  StarInCircleOutlined,
  PlusCircled,
  PlusOutlined,
  PauseCircled,
  MenuOutlined,
  MoreOutlined,
  GifOutlined,
  ExclamationMarkCircled,
  UserOutlined,
  ChevronLeftOutlined,
  ChevronRightOutlined,
  ChevronUpOutlined,
  ChevronDownOutlined,
  ArrowLeftOutlined,
  ArrowRightOutlined,
  ArrowUpUnderlineOutlined,
  ArrowDownUnderlineOutlined,
  ArrowsDifferentDirectionsOutlined,
  XOutlined,
  CalendarOutlined,
  CameraOutlined,
  CheckOutlined,
  QrCodeOutlined,
  RefreshOutlined,
  TrashOutlined,
  LockOutlined,
  EyeOutlined,
  EyeOffOutlined,
  InfoOutlined,
  AlertTriangleOutlined,
  FlagOutlined,
  MailOutlined,
  SendOutlined,
  DollarOutlined,
  PercentOutlined,
  StackOfCoinsOutlined,
  StackOfCoinsWithStarOutlined,
  HoldingOutlined,
  ZapOutlined,
  BellOutlined,
  BellOffOutlined,
  CpuOutlined,
  MessageOutlined,
  ShoppingBagOutlined,
  CircleSlashedOutlined,
  ConsumerOutlined,
  CrossOutlined,
  BankOutlined,
  IndustryOutlined,
  MaterialsOutlined,
  HammerOutlined,
  HelpCircleOutlined,
  IndividualizeOutlined,
  UsersOutlined,
  ImageOutlined,
  FriendReferOutlined,
  HeartOutlined,
  FileTextOutlined,
  LogOutOutlined,
  RemoveUserOutlined,
  VibrateOutlined,
  AnimationOutlined,
  WifiOutlined,
  WifiOffOutlined,
  Facebook,
  Google,
  Apple,
  PositiveNoWhitespace,
  NegativeNoWhitespace,
};

/**
 * Turns the map into elements by taking its entries as pairs, for example `['HomeOutlined',
 * HomeOutlined]`, and using the first half as the React key and the second as the component. The
 * keys are unique because an object can't hold the same name twice. The second half is bound to
 * the capitalised name `Icon`, which matters: JSX takes a lower-case tag for a built-in element
 * and would not look at the variable.
 */
export const IconSection = () => {
  // The palette is read while rendering, since a hook can't be called at module level where the
  // map is built. That is why the map holds bare components and not finished elements with a
  // colour: the colour is only known here. The same `iconPrimary` goes to the loop and to the two
  // single icons, so a change of the colour has to be made in all three places.
  const { palette } = useTheme();
  // All the containers are children of one `Row`, so the two single icons follow directly on the
  // last one of the loop and wrap with them. The first of them gets a `size` of 40 and a
  // `strokeWidth` of 5. The logo gets a `height` of 64 and a `width` of 40 in place of a single
  // `size`, since its box is taller than it is wide. Neither needs a key, because they are written
  // out and not produced by an array.
  return (
    <Section title="Icons">
      <Row>
        {Object.entries(ICONS).map(([name, Icon]) => (
          <SvgContainer key={name} color={palette.iconPrimary}>
            <Icon />
          </SvgContainer>
        ))}
        <SvgContainer color={palette.iconPrimary} size={40} strokeWidth={5}>
          <NotFoundOutlined />
        </SvgContainer>
        <SvgContainer color={palette.iconPrimary} height={64} width={40}>
          <KorvaneLogo />
        </SvgContainer>
      </Row>
    </Section>
  );
};
