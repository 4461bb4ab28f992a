/*
 * Shows a heading and the description of an instrument, shortened to three lines. useInformation
 * derives the text from the fundamentals and the tags, and without a text nothing is rendered.
 */
import { type InstrumentDetails, useInformation } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { upperFirst } from 'es-toolkit/string';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { MentionableTextContainer } from '../../../components/rich-text/MentionableTextContainer';
import { SCREEN_PADDING } from '../../../controls/page-layout';
import { TEST_IDS } from '../../../test-ids';

/**
 * The style is applied to the outer view, so the spacing that the parent asks for disappears
 * together with the section.
 */
type Props = Pick<InstrumentDetails, 'fundamentals' | 'tags'> & { style?: StyleProp<ViewStyle> };

/** Shows the description of the instrument. */
export const SecurityDescription = ({ fundamentals, tags, style }: Props) => {
  const { t } = useTranslation();
  const { description } = useInformation({ fundamentals, tagFormatter: 'startcase', tags });
  // Covers an empty text as well as a missing one, so the heading never stands alone. The hooks
  // above have to run before this return.
  if (!description) return null;
  return (
    <View style={style} testID={TEST_IDS.SECURITY_DETAILS.INFORMATION}>
      <Typography.Headline headingLevel={2} size="large" style={styles.title}>
        {upperFirst(t('shared:information'))}
      </Typography.Headline>
      <MentionableTextContainer
        contentPadding={SCREEN_PADDING}
        description={description}
        numberOfLines={3}
        size="large"
      />
    </View>
  );
};

const styles = RStyleSheet.create({ title: { marginBottom: 10 } });
