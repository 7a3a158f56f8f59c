export { MoneyColors } from "./MoneyColors";
export { MoneyIcons } from "./MoneyIcons";
export { MoneyImages } from "./MoneyImages";
export { MoneyMetrics } from "./MoneyMetrics";
export { MoneyStyles } from "./MoneyStyles";
export { MoneyThemeManager as default } from "./MoneyThemeManager";
