import { isOwnAddress } from "../api/ownHosts";
import { ModuleHelper } from "../cms/ModuleHelper";
import { EventEmitter } from "../links/EventEmitter";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

/** Whether it leads out of the shop's own pages, as to a bank's or to the phone. */
const leadsElsewhere = (link: string) => /^(?!zarn:)[a-z][\w+.-]*:/i.test(link) && !isOwnAddress(link);

/** Follows a link of the server's texts and banners. The source names the part of the checkout that holds it. */
export function openActionLink(navigator: ScreenNavigator, link: string, source: string): void {
  if (leadsElsewhere(link)) ModuleHelper.handlePress({ linkUrl: link, navigator });
  else EventEmitter.handleDeepLink({ link, payload: "inAppDeepLink", trackingParams: { source } });
}
