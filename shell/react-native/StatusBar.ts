import { StatusBar as WebStatusBar } from "react-native-web";
import { Platform } from "./Platform";

/** The navigation host draws the bar from each screen's options; only its height is asked for here. */
export const StatusBar = Object.assign(WebStatusBar, {
  currentHeight: Platform.OS === "android" ? 24 : undefined,
  pushStackEntry: () => ({}),
  popStackEntry: () => {},
  replaceStackEntry: () => ({}),
});
