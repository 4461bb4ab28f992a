/*
 * Draws a source as a row with its logo, its name and, if there is one, its BIC. The logo's
 * address is derived from the slug, and a bank icon takes its place when there is no address to
 * show. ListItemView does the layout and handles the press.
 */
import { CachedImage, RStyleSheet } from '@korvane/ui-kit';
import { BankOutlined } from '@korvane/ui-kit/icons/BankOutlined';
import { useSafeImageSrc } from '@korvane/utils';
import { SvgContainer } from '../../../controls/SvgContainer';
import { useImageBucketUri } from '../../../hooks/use-image-bucket-uri';
import { TEST_IDS } from '../../../test-ids';
import { ListItemView, type ListItemViewProps } from './ListItemView';

/**
 * Shared with PopularListItem, so that PortfolioImportItem can render a row or a tile with the
 * same props.
 */
export type SourceItemProps = Pick<ListItemViewProps, 'onSelect' | 'processing' | 'style'> & {
  slug: string;
  name: string;
  /** The BIC of a bank that has only one. */
  bic?: string;
};

type Props = SourceItemProps & Pick<ListItemViewProps, 'titleStyle'>;

/** A broker, exchange or wallet in a list. */
export const ListItem = ({ slug, name, bic, ...props }: Props) => {
  // The image reports a failed load through onError, and the row only has to check whether src is
  // set.
  const { src, onError } = useSafeImageSrc(useImageBucketUri(slug, 'logo'));
  return (
    <ListItemView
      {...props}
      iconContent={
        src ? (
          <CachedImage
            onError={onError}
            recyclingKey={src}
            resizeMode="contain"
            source={{ uri: src }}
            style={styles.logo}
          />
        ) : (
          <SvgContainer size={20}>
            <BankOutlined />
          </SvgContainer>
        )
      }
      subtitle={bic}
      testID={TEST_IDS.BROKER_SELECTION.BROKER}
      title={name}
    />
  );
};

const styles = RStyleSheet.create({ logo: { width: 30, height: 30 } });
