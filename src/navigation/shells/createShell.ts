import { I18nManager } from "react-native";
import type { BottomTabOptions, BottomTabsOptions, Layout } from "../../../platform";

/** The colours of a marketplace's tabs, and what else its bar has of its own. */
export interface TabLook
  extends Required<Pick<BottomTabOptions, "textColor" | "selectedTextColor" | "badgeColor">> {
  fontWeight?: string;
  bottomTabs?: BottomTabsOptions;
}

export type Tab = readonly [
  screen: string,
  title: string,
  icon: unknown,
  selectedIcon: unknown,
  passProps?: object,
  selectTabOnPress?: boolean,
];

/** One marketplace's bottom tabs: their look, and the table of them. */
export function createShell<Given extends unknown[]>(
  getLook: () => TabLook,
  listTabs: (...given: Given) => readonly Tab[],
) {
  const getTab = (
    ...[screen, text, icon, selectedIcon, passProps = {}, selectTabOnPress = true]: Tab
  ): Layout => {
    const { bottomTabs, ...look } = getLook();
    return {
      stack: {
        // The id is the name, so that a tab can be found by it, for instance to give it a badge.
        children: [{ component: { name: screen, id: screen, passProps } }],
        options: {
          bottomTab: {
            text,
            icon,
            selectedIcon,
            fontFamily: I18nManager.isRTL ? "Cairo" : "Proxima Nova",
            fontSize: 12,
            selectedFontSize: 12,
            ...look,
            selectTabOnPress,
          },
          ...(bottomTabs && { bottomTabs }),
        },
      },
    };
  };
  return {
    getTab,
    getTabs: (...given: Given): Layout[] => listTabs(...given).map((tab) => getTab(...tab)),
  };
}
