/*
 * Draws the shared column with a title of size 16.
 */
import type { LookProps } from "./LookProps";
import { Column } from "./parts";
import { styles } from "./styles";

export const ZarnEmptyView = (props: LookProps) => <Column {...props} titleStyle={styles.zarnTitle} />;
