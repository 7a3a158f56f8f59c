import type { StyleProp, TextStyle } from "react-native";
import { platform } from "../../platform";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { appStore } from "../store/appStore";

/** A way into the help, as the server describes it. */
export interface HelpEntryPoint {
  entry_point_code?: string;
  is_enabled?: boolean;
  /** The help page that it opens. */
  next_page_code?: string;
  title?: string;
}

export class SmartAssistUtil {
  /** Puts the way to the help into a screen's top bar, if the server offers one there at this moment. */
  static addHelpHeaderButton(
    parentNavigator: ScreenNavigator,
    entry_point_code: string,
    textStyle?: StyleProp<TextStyle>,
  ): void {
    const { smartAssist, settings } = appStore.getState() ?? {};
    const entry = smartAssist?.entryPoints[entry_point_code] as HelpEntryPoint | undefined;
    const isOffered = settings?.abTests.need_help_zarn?.config?.enabled ?? true;
    if (!isOffered || !entry?.is_enabled || !entry.next_page_code) return;
    const onPress = () => {
      AnalyticsZAT.track("need_help_entry_point", { entry_point_code });
      void parentNavigator.showOverlay({
        screen: "zarn.HelpScreen",
        passProps: { code: entry.next_page_code, parentNavigator },
      });
    };
    const name = "zarn.HeaderButton";
    const button = {
      id: name,
      component: { name, passProps: { text: entry.title ?? "", textStyle, onPress } },
    };
    platform.navigation.mergeOptions(parentNavigator.componentId, { topBar: { rightButtons: [button] } });
  }
}
