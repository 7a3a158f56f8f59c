/*
 * Loads the customer's orders in pages of `LIMIT` and starts over when the screen appears.
 * `usePages` holds the entries and the loading state; this hook tells it how to request a page,
 * where the orders are in an answer and how to show a failure.
 */
import { useEffect, useEffectEvent } from "react";
import { usePages } from "../../../src/api/usePages";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { ScreenState } from "../../../src/store/states";
import type { HTAnswer } from "../HTApi";
import { showFeedBack } from "../kit/showFeedBack";
import type { HTOrderHistoryData } from "./HTOrderData";
import { HTOrderService } from "./HTOrderService";

export const LIMIT = 10;

type Page = HTOrderHistoryData & { totalPages?: number };

/** The server doesn't count its pages. */
const pageOf = ({ data }: { data: HTAnswer<Page> }) => data;

/** The customer's orders, page by page. They begin anew with the first page whenever the screen appears again. */
export function useHTOrderHistory(navigator: ScreenNavigator) {
  const pages = usePages(
    (page) => HTOrderService.orderHistory({ page, limit: LIMIT }).then(pageOf),
    ({ orders }) => orders,
    (text) => showFeedBack(navigator, text),
  );
  const { entries: orders, screenState, load, loadNextPage } = pages;
  const isLoading = screenState === ScreenState.LOADING;
  const reload = () => load();
  // An effect event sees the current `isLoading`, though the subscription below is renewed only
  // with the navigator. While a page is loading, coming back starts no second request.
  const comeBack = useEffectEvent(() => {
    if (!isLoading) void reload();
  });
  useEffect(() => {
    const subscription = navigator.onAppear(() => comeBack());
    return () => subscription.remove();
  }, [navigator]);
  return { pages, orders, isLoading, loadNextPage, reload };
}
