import type { TransactionFilter } from '@korvane/portfolio';
import { ArrowDownUnderlineOutlined } from '@korvane/ui-kit/icons/ArrowDownUnderlineOutlined';
import { ArrowLeftOutlined } from '@korvane/ui-kit/icons/ArrowLeftOutlined';
import { ArrowRightOutlined } from '@korvane/ui-kit/icons/ArrowRightOutlined';
import { ArrowsDifferentDirectionsOutlined } from '@korvane/ui-kit/icons/ArrowsDifferentDirectionsOutlined';
import { ArrowUpUnderlineOutlined } from '@korvane/ui-kit/icons/ArrowUpUnderlineOutlined';
import type { IconElement } from '@korvane/ui-kit/icons/create-icon';
import { HoldingOutlined } from '@korvane/ui-kit/icons/HoldingOutlined';
import { StackOfCoinsOutlined } from '@korvane/ui-kit/icons/StackOfCoinsOutlined';
import { StackOfCoinsWithStarOutlined } from '@korvane/ui-kit/icons/StackOfCoinsWithStarOutlined';
import { StarInCircleOutlined } from '@korvane/ui-kit/icons/StarInCircleOutlined';
import { ZapOutlined } from '@korvane/ui-kit/icons/ZapOutlined';
import { TEST_IDS } from '../../test-ids';

export const TRANSACTION_FILTER_ICONS: Record<TransactionFilter, IconElement> = {
  all: <ZapOutlined />,
  BUYING: <ArrowRightOutlined />,
  SELLING: <ArrowLeftOutlined />,
  SEND: <ArrowUpUnderlineOutlined />,
  RECEIVE: <ArrowDownUnderlineOutlined />,
  DIVIDEND: <StackOfCoinsOutlined />,
  SPLIT: <ArrowsDifferentDirectionsOutlined />,
  REWARD: <StarInCircleOutlined />,
  STAKING: <StackOfCoinsWithStarOutlined />,
  HOLDING: <HoldingOutlined />,
  INTEREST: <StackOfCoinsOutlined />,
  DEPOSIT: <ArrowRightOutlined />,
  WITHDRAW: <ArrowLeftOutlined />,
  RENT: <StackOfCoinsOutlined />,
  PAYOUT: <StackOfCoinsOutlined />,
  COUPON: <StackOfCoinsOutlined />,
};

const IDS = TEST_IDS.TRANSACTION_FILTERS;

export const TRANSACTION_TEST_IDS: Record<TransactionFilter, string> = {
  all: IDS.ALL,
  BUYING: IDS.BUY,
  SELLING: IDS.SELL,
  SEND: IDS.SEND,
  RECEIVE: IDS.RECIEVE,
  DIVIDEND: IDS.DIVIDEND,
  SPLIT: IDS.SPLIT,
  REWARD: IDS.REWARD,
  STAKING: IDS.STAKING,
  HOLDING: IDS.HOLDING,
  INTEREST: IDS.INTEREST,
  DEPOSIT: IDS.DEPOSIT,
  WITHDRAW: IDS.WITHDRAW,
  RENT: IDS.DIVIDEND,
  PAYOUT: IDS.DIVIDEND,
  COUPON: IDS.COUPON,
};
