/*
 * Uses the shared column, with a larger title when no picture is given.
 */
import type { LookProps } from "./LookProps";
import { Column } from "./parts";
import { styles } from "./styles";

export const InstantEmptyView = (props: LookProps) => (
  <Column {...props} titleStyle={props.image ? styles.instantTitle : styles.instantTitleAlone} />
);
