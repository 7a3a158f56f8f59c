/*
 * Turns a header type into the left and right button lists of the native top bar. `buttons` looks
 * the type up in a table of names and passes each name through `item`, which builds an icon, text
 * or component button with an id from NavigationEvents. Names that yield no button on the current
 * platform are dropped from the lists. Labels, font and colours are read at each call, so a bar
 * built later follows the language and theme of that moment.
 */
import { Platform } from "react-native";
import type { TopBarButton } from "../../platform";
import { I18n } from "../i18n/I18n";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceContext } from "../marketplace/MarketplaceContext";
import { ThemeManager } from "../theme/ThemeManager";
import { type HeaderType, HeaderTypes } from "./HeaderTypes";
import { NavigationEvents } from "./NavigationEvents";
import type { StoreInfo } from "./storeInfo";

type Item = keyof typeof NavigationEvents;

/**
 * Names stand in the order in which their buttons are handed over. The Record type demands an
 * entry for each header type, so NONE and EMPTY give two empty lists instead of undefined.
 */
const sets: Record<HeaderType, readonly [left: readonly Item[], right: readonly Item[]]> = {
  [HeaderTypes.BACK]: [["back", "logo"], []],
  [HeaderTypes.BACK_NO_LOGO]: [["back"], []],
  [HeaderTypes.BACK_FADE]: [["backFade", "logo"], []],
  [HeaderTypes.BACK_SEARCH]: [["back", "logo"], ["search"]],
  [HeaderTypes.BACK_ES]: [["back", "experienceSwitcher"], []],
  [HeaderTypes.CLOSE]: [["logo"], ["close"]],
  [HeaderTypes.CLOSE_NO_LOGO]: [[], ["close"]],
  [HeaderTypes.DONE]: [["logo"], ["done"]],
  [HeaderTypes.NONE]: [[], []],
  [HeaderTypes.EMPTY]: [[], []],
};

const icon = (id: string, picture: unknown, label: string): TopBarButton => ({
  id,
  icon: picture,
  disableIconTint: true,
  accessibilityLabel: I18n.t(label),
});

const text = (id: string, key: string): TopBarButton => ({
  id,
  text: I18n.t(key),
  color: ThemeManager.colors.blackColor(),
  fontFamily: I18n.isRTL() ? "Cairo" : "Proxima Nova",
});

/** On Android logo and switcher are the title of the top bar, not buttons. */
const component = (id: string, name: string, passProps: object): TopBarButton | undefined =>
  Platform.OS === "ios" ? { id, component: { name, passProps } } : undefined;

export const ButtonsSet = {
  // `name` is a plain string, wider than the names in the table, so that a caller can also ask for
  // "backWithConfirmation", which no header type lists. An unknown name gives undefined.
  item(
    name: string,
    storeInfo?: StoreInfo,
    screenTabIndex?: number,
    context: MarketplaceContext = Marketplace.zarnContext,
    screenHeader?: HeaderType,
  ): TopBarButton | undefined {
    const { icons } = ThemeManager;
    const passProps = { storeInfo, screenTabIndex, screenHeader, marketplaceParentContext: context };
    switch (name) {
      case "back":
      case "backFade":
      case "backWithConfirmation":
        // The three ways back share one picture and label; the id alone tells them apart when
        // pressed.
        return icon(NavigationEvents[name], icons.back(), "back");
      case "search":
        return icon(NavigationEvents.search, icons.search(), "search");
      case "close":
        return text(NavigationEvents.close, "common_cancel");
      case "done":
        return text(NavigationEvents.done, "common_done");
      case "logo":
        return component(NavigationEvents.logo, Marketplace.getLogoNameFromContext(context), passProps);
      case "experienceSwitcher":
        return component(
          NavigationEvents.experienceSwitcher,
          Marketplace.getExperienceSwitcherCompNameFromContext(context),
          passProps,
        );
      default:
        return undefined;
    }
  },

  buttons(
    headerType: HeaderType,
    storeInfo?: StoreInfo,
    screenTabIndex?: number,
    context?: MarketplaceContext,
  ): { leftButtons: TopBarButton[]; rightButtons: TopBarButton[] } | undefined {
    const set = sets[headerType];
    // Guards against a header type that is not in the table at run time, where `set.map` would
    // throw.
    if (!set) return undefined;
    // An undefined item becomes an empty list, which flatMap removes. For BACK, iOS gets the back
    // arrow and the logo on the left, Android the arrow alone. Mapping the pair keeps left first
    // and right second, which the cast relies on.
    const [leftButtons, rightButtons] = set.map((items) =>
      items.flatMap((item) => ButtonsSet.item(item, storeInfo, screenTabIndex, context, headerType) ?? []),
    ) as [TopBarButton[], TopBarButton[]];
    return { leftButtons, rightButtons };
  },
};
