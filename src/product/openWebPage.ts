import type { ScreenNavigator } from "../navigation/ScreenNavigator";

/** One of the shop's own texts, such as "/return-policy". */
export const openWebPage = (navigator: ScreenNavigator, unstructured: string): void =>
  void navigator.push({ screen: "zarn.WebViewScreen", passProps: { unstructured } });
