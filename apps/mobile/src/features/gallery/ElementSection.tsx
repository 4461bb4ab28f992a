/*
 * Shows toasts and small elements such as pills, stacked images, loaders, dividers and list items.
 * Toasts appear when their button is pressed; the rest is rendered at once from fixed texts. The
 * component keeps no state, and pressing a list item does nothing.
 */
import { Button, useTheme } from '@korvane/ui-kit';
import { StarOutlined } from '@korvane/ui-kit/icons/StarOutlined';
import { Toast, ToastType } from '@korvane/utils';
import { DashedDivider } from '../../controls/DashedDivider';
import { Divider } from '../../controls/Divider';
import { ListItem } from '../../controls/ListItem';
import { Loader } from '../../controls/Loader';
import { PercentageBar } from '../../controls/PercentageBar';
import { Pill } from '../../controls/Pill';
import { StackedImages } from '../../controls/StackedImages';
import { Row, Section } from './Section';

/**
 * The signs are part of the texts. A pill's direction is set separately by `positive`, so the two
 * have to be kept in agreement.
 */
const TEXTS = {
  gain: '+€1,208.40',
  kind: 'Split',
  loading: 'Loading portfolio',
  loss: '−3.21 %',
  long: 'Notifications about dividends, splits and everything else that moves a portfolio',
};

/**
 * The keys become the button labels. The values are functions, so that a toast is shown on a press
 * and not while the module loads.
 */
const TOASTS = {
  Success: () => Toast.success({ text: 'Your portfolio has been saved.' }),
  // Called without options, so the content is left to Toast.
  Error: () => Toast.error(),
  // Repeats the long text as two sentences, to show a toast with far more text than the others.
  Long: () => Toast.error({ text: `${TEXTS.long}. ${TEXTS.long}.` }),
  Report: () =>
    Toast.byType(ToastType.REPORT, { title: 'Thank you', text: 'We will look into it.' }),
  // Passes the type as a plain string, unlike the report above, which uses the enum.
  Offline: () => Toast.byType('network', { text: 'Prices may be old.' }),
};

const press = () => {};

export const ElementSection = () => {
  const { images } = useTheme();
  // Fourteen entries with the ids 0 to 13. They share one picture, so only the id tells them
  // apart. There are more of them than the count of 4 given to the second stack.
  const people = Array.from({ length: 14 }, (_, id) => ({ id, source: images.defaultAvatar }));
  return (
    <>
      <Section title="Toasts">
        <Row>
          {Object.entries(TOASTS).map(([name, show]) => (
            <Button key={name} onPress={show} type="outlined">
              {name}
            </Button>
          ))}
        </Row>
      </Section>
      <Section title="Elements">
        <Row>
          <Pill positive text={TEXTS.gain} />
          <Pill text={TEXTS.loss} />
          <Pill big positive text={TEXTS.gain} />
          <Pill small text={TEXTS.loss} />
        </Row>
        <StackedImages images={people} />
        <StackedImages count={4} images={people} size={24} />
        <Row>
          <Loader text={TEXTS.loading} />
          <Loader borderWidth={2} size={20} text={TEXTS.loading} />
        </Row>
        <Divider />
        <DashedDivider length={20} size={DashedDivider.SIZES.SMEDIUM} />
        <PercentageBar value={62} />
        <ListItem
          description={TEXTS.loading}
          icon={<StarOutlined />}
          label={TEXTS.kind}
          labelChevron={TEXTS.gain}
          onPress={press}
        />
        <ListItem icon={<StarOutlined />} label={TEXTS.long} onPress={press} />
        <ListItem label={TEXTS.loss} withChevron={false} />
      </Section>
    </>
  );
};
