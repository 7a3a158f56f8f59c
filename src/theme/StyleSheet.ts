import { Colors } from "./Colors";
import { Metrics } from "./Metrics";
import { StyleSheets } from "./StyleSheets";
import { getMethodsMap } from "./themePart";

export type StyleVariable = keyof Metrics | keyof Colors;

/** The main metrics and colours as style variables, as they are for the selected marketplace now. */
export const mainVariables = () => ({
  ...getMethodsMap(new Metrics()),
  ...getMethodsMap(new Colors()),
});

/** The app's style sheets: `StyleSheet.create({ card: { padding: "$edgeSpacing" } })`. */
export const StyleSheet = new StyleSheets<StyleVariable>(mainVariables);
