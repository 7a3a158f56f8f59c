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

/** The way from a screen into the help, if the server offers one there at this moment. */
export function findHelpEntry(
  parentNavigator: ScreenNavigator,
  entry_point_code: string,
): { title: string; open: () => void } | undefined {
  const { smartAssist, settings } = appStore.getState() ?? {};
  const entry = smartAssist?.entryPoints[entry_point_code] as HelpEntryPoint | undefined;
  const isOffered = settings?.abTests.need_help_zarn?.config?.enabled ?? true;
  const code = entry?.next_page_code;
  if (!isOffered || !entry?.is_enabled || !code) return undefined;
  const open = () => {
    AnalyticsZAT.track("need_help_entry_point", { entry_point_code });
    void parentNavigator.showOverlay({ screen: "zarn.HelpScreen", passProps: { code, parentNavigator } });
  };
  return { title: entry.title ?? "", open };
}
