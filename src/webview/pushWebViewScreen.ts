import { Linking } from "react-native";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

/** Opens a text of the shop's, by its path. Its links to mailboxes and phones open there. */
export function pushWebViewScreen(navigator: ScreenNavigator, unstructured: string): void {
  const onShouldStartLoadWithRequest = ({ url }: { url: string }) => {
    const isForPhone = /^(?:mailto|tel):/i.test(url);
    if (isForPhone) void Linking.openURL(url).catch(() => undefined);
    return !isForPhone;
  };
  void navigator.push({
    screen: "zarn.WebViewScreen",
    passProps: { unstructured, onShouldStartLoadWithRequest },
    options: { bottomTabs: { visible: false, drawBehind: true } },
  });
}
