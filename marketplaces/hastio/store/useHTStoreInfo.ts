/*
 * Loads a store's record by its code and splits the outcome into loading, error and store. A store
 * with the status "not_serviceable" is never handed out: a message opens instead, and closing it
 * leaves the page.
 */
import { useEffect } from "react";
import { useRecord } from "../../../src/api/useRecord";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { ScreenState } from "../../../src/store/states";
import { HTCatalogService } from "../catalog/HTCatalogService";
import type { HTStoreData } from "../catalog/HTStoreData";
import { showMessage } from "../kit/showMessage";
import { told } from "../tellFailure";

/** A store, for its page. Who lives out of its reach is told so, and taken back. */
export function useHTStoreInfo(storeCode: string, navigator: ScreenNavigator) {
  const { data, screenState, message, load } = useRecord(async (code) => {
    const asked = HTCatalogService.getContentSearch<HTStoreData>({
      type: "page",
      page: 1,
      "f[store_code]": code,
      page_location_code: "store",
    });
    const answer = await told(navigator, asked);
    // With no results the store is undefined but the load counts as a success, so error stays
    // empty.
    return { data: { store: answer.data.results?.[0] } };
  }, storeCode);
  const store = data?.store;
  const isOutOfReach = store?.operationality?.operationalStatusCode === "not_serviceable";

  useEffect(() => {
    if (!isOutOfReach) return;
    // The message may report both its action and its dismissal; the flag lets the first one pop
    // the page and ignores the second, which would pop another screen.
    let isHere = true;
    const leave = () => {
      if (isHere) void navigator.pop();
      isHere = false;
    };
    showMessage(navigator, { msg: I18n.t("ht_store_unserviceable"), action: leave, onDismiss: leave });
  }, [isOutOfReach, navigator]);

  // Out of reach counts as loading, so the page keeps its loader behind the message.
  return {
    isLoading: screenState === ScreenState.LOADING || isOutOfReach,
    error: screenState === ScreenState.ERROR ? message : "",
    store: isOutOfReach ? undefined : store,
    reload: () => void load(),
  };
}
