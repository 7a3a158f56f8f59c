import { platform } from "../../platform";
import { EventEmitter } from "../../src/links/EventEmitter";
import { closeModals } from "../../src/navigation/closeModals";

/** Leads to one of the shop's pages from whatever lies over them, which all leaves. */
export async function followLink(link: string, tab?: number): Promise<void> {
  await Promise.all([closeModals(), platform.navigation.dismissAllOverlays().catch(() => undefined)]);
  EventEmitter.handleDeepLink({ link, payload: "inAppDeepLink", tab });
}
