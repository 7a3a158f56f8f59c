import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import type { AppState } from "../store/AppState";
import { appStore } from "../store/appStore";
import { type HelpOrder, referenceOf } from "./HelpPageData";

/** The entry that the server offers at a place of the app at this moment, if any; for `useAppSelector` too. */
export function offeredHelpEntry(state: Pick<AppState, "smartAssist" | "settings">, entryPointCode: string) {
  const entry = state.smartAssist?.entryPoints[entryPointCode];
  const isOffered = state.settings?.abTests.need_help_zarn?.config?.enabled ?? true;
  return isOffered && entry?.is_enabled && entry.next_page_code ? entry : undefined;
}

/** The way from a screen into the help, if the server offers one there at this moment. */
export function findHelpEntry(
  parentNavigator: ScreenNavigator,
  entry_point_code: string,
): { title: string; open: (order?: HelpOrder) => void } | undefined {
  const state = appStore.getState();
  const entry = state && offeredHelpEntry(state, entry_point_code);
  const code = entry?.next_page_code;
  if (!code) return undefined;
  const open = (order?: HelpOrder) => {
    AnalyticsZAT.track("need_help_entry_point", { entry_point_code });
    const passProps = { code, parentNavigator, ...(order && { order, ...referenceOf(order) }) };
    void parentNavigator.showOverlay({ screen: "zarn.HelpScreen", passProps });
  };
  return { title: entry.title ?? "", open };
}
