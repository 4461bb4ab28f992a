/*
 * Lays out the page shown while a portfolio is syncing: the placeholder, the two logos joined by
 * `Equality`, the texts and, if wanted, a progress bar. It gets its texts already translated and
 * keeps no state of its own. The column has the role of a status, so assistive technology can
 * announce it.
 */
import { CachedImage, createDynamicStyles, Typography, useTheme } from '@korvane/ui-kit';
import { KorvaneLogo } from '@korvane/ui-kit/icons/KorvaneLogo';
import { View } from 'react-native';
import { FakeProgressBar } from '../../../components/FakeProgressBar';
import { SvgContainer } from '../../../controls/SvgContainer';
import { VirtualizedScrollView } from '../../../controls/VirtualizedScrollView';
import { Equality } from './Equality';
import { SynchronizationBG } from './SynchronizationBG';

type Props = {
  title: string;
  description: string;
  /** The logo of the bank or broker. */
  src?: string | null;
  /**
   * Called when the image at `src` can't be loaded. The layout itself doesn't switch to the
   * default image then; that takes a new render with an empty `src`.
   */
  onError?: () => void;
  /**
   * `SyncingPortfolio` leaves the bar out for an import that takes too long for it.
   */
  withProgressBar?: boolean;
};

/**
 * The layout isn't told how far the import is, so the bar gets this fixed value below 100 and
 * doesn't claim to be complete.
 */
const MOST_PERCENT = 90;

export const SyncingPortfolioLayout = ({
  title,
  description,
  src,
  onError,
  withProgressBar = false,
}: Props) => {
  // The theme provides the default picture that is shown if `src` is undefined, null or empty.
  const { images } = useTheme();
  const styles = useStyles();
  return (
    <VirtualizedScrollView>
      <View role="status" style={styles.column}>
        <SynchronizationBG />
        <View style={styles.logos}>
          <View style={styles.plate}>
            <SvgContainer size={40}>
              <KorvaneLogo />
            </SvgContainer>
          </View>
          <Equality width={40} />
          <View style={styles.plate}>
            {src ? (
              <CachedImage
                alt=""
                onError={onError}
                resizeMode="contain"
                source={{ uri: src }}
                style={styles.logo}
              />
            ) : (
              <CachedImage alt="" source={images.instrument.default} style={styles.noLogo} />
            )}
          </View>
        </View>
        <Typography.Headline align="center" size="large" style={styles.text}>
          {title}
        </Typography.Headline>
        <Typography align="center" color="secondary" size="medium" style={styles.text}>
          {description}
        </Typography>
        {withProgressBar && (
          <FakeProgressBar
            color="blue"
            label={title}
            percent={MOST_PERCENT}
            style={styles.progress}
          />
        )}
      </View>
    </VirtualizedScrollView>
  );
};

/**
 * A plate of 64 with a radius of 32 is a circle, and `overflow` clips the corners of a logo that
 * fills it. The default picture is 44 wide, which leaves 10 on each side.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  column: { alignItems: 'center', paddingVertical: 24 },
  logos: { flexDirection: 'row', alignItems: 'center', gap: 15, marginTop: 24, marginBottom: 16 },
  plate: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    overflow: 'hidden',
    backgroundColor: palette.iconBackgroundPrimary,
  },
  logo: { width: 64, height: 64 },
  noLogo: { width: 44, height: 44 },
  text: { marginBottom: 8, paddingHorizontal: 16 },
  progress: { width: 140, marginTop: 12 },
}));
