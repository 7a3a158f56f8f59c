import { isForPhone, openOutside } from "../links/openOutside";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

/** Opens a text of the shop's, by its path. Its links to mailboxes and phones open there. */
export function pushWebViewScreen(navigator: ScreenNavigator, unstructured: string): void {
  const onShouldStartLoadWithRequest = ({ url }: { url: string }) => {
    if (isForPhone(url)) openOutside(url);
    return !isForPhone(url);
  };
  void navigator.push({
    screen: "zarn.WebViewScreen",
    passProps: { unstructured, onShouldStartLoadWithRequest },
    options: { bottomTabs: { visible: false, drawBehind: true } },
  });
}
