import { CachedImage, useTheme } from '@korvane/ui-kit';
import { type ComponentProps, useState } from 'react';
import { useRetryWhenOnline } from '../../hooks/use-retry-when-online';
import { useCachedImageWithPlaceholder } from './use-cached-image-with-placeholder';

export type ImageProps = Omit<
  ComponentProps<typeof CachedImage>,
  'source' | 'onLoad' | 'onError' | 'children'
>;

type Props = ImageProps & {
  /** Without an address only its place is seen. */
  source: { uri: string };
  /** False leaves its place empty until the picture is there. */
  withPlaceholder?: boolean;
};

/** A picture whose place is seen before it is, and which comes again with the network. */
export const CachedImageWithPlaceholder = ({
  source,
  withPlaceholder = true,
  style,
  ...props
}: Props) => {
  const { palette } = useTheme();
  const { isLoading, hasError, onLoad, onError } = useCachedImageWithPlaceholder();
  const [attempt, setAttempt] = useState(0);
  useRetryWhenOnline(() => setAttempt(attempt + 1), hasError);
  return (
    <CachedImage
      {...props}
      key={`${attempt} ${source.uri}`}
      onError={onError}
      onLoad={onLoad}
      source={source.uri ? source : undefined}
      style={[
        style,
        isLoading && withPlaceholder && { backgroundColor: palette.iconBackgroundPrimary },
      ]}
    />
  );
};
