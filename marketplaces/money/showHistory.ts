import { platform } from "../../platform";
import { openPayment } from "../../src/marketplace/openPayment";
import { TabBarItemIndex } from "../../src/marketplace/TabBarItemIndex";
import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";

/** The two lists of the history. */
export const TRANSACTIONS = 0;
export const REQUESTS = 1;

/** It is told what to show, whether it has been seen yet or not. */
export const tellHistory = (props: {
  requestId: string | null;
  filter?: number;
  deepLinkRefreshProp?: number;
}) => platform.navigation.updateProps("zarn.MoneyHistoryScreen", props);

/** Leads to the newest of a list, as soon as the present work has come to its end. */
export const showHistory = (navigator: ScreenNavigator, filter: number): void =>
  openPayment.whenClosed(() => {
    tellHistory({ filter, deepLinkRefreshProp: Date.now(), requestId: null });
    navigator.switchToTab(TabBarItemIndex.MONEY_HISTORY);
  });
