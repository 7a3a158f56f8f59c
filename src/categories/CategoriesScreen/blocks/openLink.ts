/*
 * Reports a pressed link to both trackers and then hands it to ModuleHelper, which handles the
 * press.
 */
import { Analytics } from "../../../analytics/Analytics";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { ModuleHelper } from "../../../cms/ModuleHelper";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";

interface Link {
  navigator: ScreenNavigator;
  url?: string;
  name?: string;
  /** The main category that the link stands in. */
  menuName?: string;
}

/**
 * The defaults give the trackers plain strings when a block has no name or the main category is
 * unknown.
 */
export function openLink({ navigator, url = "", name = "", menuName = "" }: Link): void {
  Analytics.trackTouch({ eventAction: "touch_category", eventLabel: url });
  AnalyticsZAT.track("category_click", { toUrl: url, menu_name: menuName, name });
  ModuleHelper.handlePress({ item: {}, linkUrl: url, navigator, canonicalUrl: "" });
}
