import { isOwnAddress } from "../../src/api/ownHosts";
import type { LinkRouter } from "../../src/links/linkConnections";
import { TabBarItemIndex } from "../../src/marketplace/TabBarItemIndex";
import { mayOpen } from "../../src/navigation/oneAtATime";
import { hostOf } from "../../src/utils/hostOf";
import { getWebAppUrl } from "./baseUrls";
import { doDeeplinkNavigation, isLinkType } from "./navigation/doDeeplinkNavigation";
import { getURLParams } from "./utils/getURLParams";

/** The link that was followed last. */
let last = { link: "" };

/** Pressed twice, a link opens once. */
function mayFollow(link: string): boolean {
  if (last.link !== link) last = { link };
  return mayOpen(last);
}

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
  // Anybody can send a link: a stranger's page must not stand under the shop's name, and know what that knows.
  const isForeign = parameters.screen === "zarn_web_view" && !isOwnAddress(parameters.promotional_url ?? "");
  if (isForeign || !mayFollow(link)) return isLinkType(parameters.screen);
  // What a tap has opened just before isn't in a link's way.
  return doDeeplinkNavigation(parameters.screen, parameters, { ...navigator });
};
