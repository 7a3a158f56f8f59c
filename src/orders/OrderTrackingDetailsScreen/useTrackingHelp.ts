/*
 * Decides which help the tracking page offers and hands back a title, a loading flag and an open
 * function, or undefined if there is nothing to offer. A chat among the order's actions wins over
 * the help entry from the store. The chat is prepared with the order's numbers before it starts,
 * while the help entry is opened with the numbers and the items.
 */
import { useState } from "react";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { FreshdeskChat, prepareChat } from "../../help/FreshdeskChat";
import { findHelpEntry, offeredHelpEntry } from "../../help/findHelpEntry";
import { SmartAssistEntryPoints } from "../../help/SmartAssistCodes";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { hasMembers } from "../../utils/hasMembers";
import { present } from "../../utils/present";
import type { OrderTrackingData } from "../OrderData";
import { trackedItem } from "./trackedItem";

export interface TrackingHelp {
  title: string;
  isLoading: boolean;
  open: () => void;
}

const page = SmartAssistEntryPoints.ORDER_TRACKING;

/** Who helps with an order: a person in a chat where the server offers one, else the help's pages. */
export function useTrackingHelp(
  navigator: ScreenNavigator,
  order: OrderTrackingData = {},
  /** Tells why the server refuses the chat now. */
  refuse: (message: string) => void,
): TrackingHelp | undefined {
  const entry = useAppSelector((state) => offeredHelpEntry(state, page));
  const [isLoading, setLoading] = useState(false);
  const { orderNr, shipmentNr, itemNr, itemGroups, actions } = order;
  const chat = actions?.live_chat_dartex;

  const openFreshDeskChat = async () => {
    // A refused chat still has its button, and the press explains why. This comes before
    // setLoading, so the flag isn't left on by the early return.
    if (chat?.errorMessage) return refuse(chat.errorMessage);
    setLoading(true);
    try {
      FreshdeskChat.startCustomChat(await prepareChat({ orderNr, shipmentNr, itemNr }));
    } catch (failure) {
      showGenericError(getDefaultApiError(failure));
    }
    // The failure was caught above, so the flag is cleared on either outcome.
    setLoading(false);
  };
  // The chat's own text is the first choice for the title, then the entry's title, then an empty
  // string.
  if (hasMembers(chat)) return { title: chat.text || entry?.title || "", isLoading, open: openFreshDeskChat };
  if (!entry) return undefined;
  const item = trackedItem(order);
  const items = item ? [item] : present(itemGroups).flatMap((group) => present(group.items));
  return {
    title: entry.title ?? "",
    isLoading,
    // The entry is looked up again at the time of the press; the one from the render supplies only
    // the title.
    open: () => findHelpEntry(navigator, page)?.open(order && { orderNr, shipmentNr, itemNr, items }),
  };
}
