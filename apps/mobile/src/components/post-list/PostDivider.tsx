import { RStyleSheet } from '@korvane/ui-kit';
import { Divider } from '../../controls/Divider';

export const PostDivider = () => <Divider size={Divider.SIZES.BIG} style={styles.divider} />;

const styles = RStyleSheet.create({ divider: { marginBottom: 10 } });
