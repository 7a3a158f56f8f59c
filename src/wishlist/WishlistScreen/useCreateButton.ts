/*
 * Adds the button for a new list to the native top bar through the navigation platform, on the
 * first appearance of the screen, and stops listening when the screen goes.
 */
import { useEffect, useEffectEvent } from "react";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";

const NAME = "zarn.HeaderButton";

/** Puts "New list" into the top bar once the screen is first shown. */
export function useCreateButton(navigator: ScreenNavigator, create: () => void): void {
  // The button keeps the handler it was first given. The effect event makes that handler run the
  // latest `create`, without `create` becoming a dependency that would subscribe again.
  const onPress = useEffectEvent(create);
  useEffect(() => {
    // Lives as long as the subscription, so coming back to the screen doesn't set the button a
    // second time.
    let isThere = false;
    const subscription = navigator.onAppear(() => {
      if (isThere) return;
      isThere = true;
      const textStyle = { fontWeight: "bold", color: ThemeManager.colors.accentColor() };
      const passProps = { text: I18n.t("create_header_wishlist"), onPress: () => onPress(), textStyle };
      platform.navigation.mergeOptions(navigator.componentId, {
        topBar: { rightButtons: [{ id: NAME, component: { name: NAME, id: NAME, passProps } }] },
      });
    });
    return () => subscription.remove();
  }, [navigator]);
}
