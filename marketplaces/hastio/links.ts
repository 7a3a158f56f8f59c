import type { LinkRouter } from "../../src/links/linkConnections";
import { TabBarItemIndex } from "../../src/marketplace/TabBarItemIndex";
import { hostOf } from "../../src/utils/hostOf";
import { getWebAppUrl } from "./baseUrls";
import { doDeeplinkNavigation, isLinkType } from "./navigation/doDeeplinkNavigation";
import { getURLParams } from "./utils/getURLParams";

/** Its links all name one page, whose parameter "screen" says what opens. */
export const hastioDeepLinkHandler: LinkRouter = (
  { link, tab = TabBarItemIndex.HOME },
  navigator,
  tabIndex,
) => {
  // Links that lead here by a detour hold the host in a parameter.
  if (!link.includes(hostOf(getWebAppUrl()))) return false;
  const parameters = getURLParams(link);
  if (tabIndex !== tab) return isLinkType(parameters.screen);
  if (isLinkType(parameters.screen)) navigator.switchToTab(tab);
  return doDeeplinkNavigation(parameters.screen, parameters, navigator);
};
