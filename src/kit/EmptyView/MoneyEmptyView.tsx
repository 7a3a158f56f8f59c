/*
 * Draws the shared column with a title sized by the money style sheet.
 */
import type { LookProps } from "./LookProps";
import { Column } from "./parts";
import { moneyStyles } from "./styles";

export const MoneyEmptyView = (props: LookProps) => <Column {...props} titleStyle={moneyStyles.title} />;
