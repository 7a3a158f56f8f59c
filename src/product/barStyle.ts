import { Platform } from "react-native";
import { ThemeManager } from "../theme/ThemeManager";

/** The foot of a product's page, which stands a little above it. */
export const barStyle = () => ({
  ...ThemeManager.styles.shadow2(),
  shadowOffset: { width: 0, height: -2 },
  borderTopWidth: Platform.OS === "android" ? 1 : 0,
  borderColor: ThemeManager.colors.borderColor(),
});
