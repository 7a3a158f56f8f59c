import { mainVariables, type StyleVariable } from "../../../src/theme/StyleSheet";
import { StyleSheets } from "../../../src/theme/StyleSheets";
import { getMethodsMap } from "../../../src/theme/themePart";
import { MoneyColors } from "./MoneyColors";
import { MoneyMetrics } from "./MoneyMetrics";

export const moneyVariables = () => ({
  ...mainVariables(),
  ...getMethodsMap(new MoneyMetrics()),
  ...getMethodsMap(new MoneyColors()),
});

/** The style sheets of Money's screens and of the Money look of shared components. */
export const MoneyStyleSheet = new StyleSheets<StyleVariable | keyof MoneyMetrics | keyof MoneyColors>(
  moneyVariables,
);
