import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";

/** Says in a few words what came of something, over whatever is shown by then. */
export const showToast = (
  navigator: Pick<ScreenNavigator, "showOverlay">,
  message: string,
  mode: "success" | "error" = "success",
) => void navigator.showOverlay({ screen: "zarn.GroceryToastScreen", passProps: { message, mode } });
