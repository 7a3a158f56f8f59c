/*
 * Shows a customer's transactions and requests under two tabs, and an invitation to sign in to a
 * guest. Both lists are paged and loaded separately, so one may fail while the other stays usable.
 * They are refreshed when the screen appears, when the balances change and when a request is
 * rejected. A press on an entry opens the overlay for its type. Links arrive as props: `filter`
 * with `deepLinkRefreshProp` selects and reloads a list, and `requestId` opens one request after
 * the requests have finished loading.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { OfCustomer } from "../../../src/account/OfCustomer";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { usePages } from "../../../src/api/usePages";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { ScreenView } from "../../../src/kit/ScreenView";
import { TabBarItemIndex } from "../../../src/marketplace/TabBarItemIndex";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { useAppSelector } from "../../../src/store/AppHooks";
import { ScreenState } from "../../../src/store/states";
import type { MoneyCreditsRequestData, MoneyTransactionData } from "../MoneyData";
import { MoneyHistoryService } from "../MoneyServices";
import { MoneyRequestStatus } from "../MoneyUtil";
import { moneyTabOptions } from "../moneyTabOptions";
import { SignInInvite } from "../SignInInvite";
import { REQUESTS, TRANSACTIONS } from "../showHistory";
import MoneyThemeManager from "../theme/MoneyTheme";
import { wire } from "../wire";
import { FilterButton } from "./FilterButton";
import { HistoryList } from "./HistoryList";
import { RequestRow, TransactionRow } from "./rows";
import { styles } from "./styles";

export interface MoneyHistoryScreenProps extends ScreenProps {
  /** Of a link: the request to show. */
  requestId?: string | null;
  /** Of a link, or of who wants to see what has become of something: the list to show. */
  filter?: number;
  /** When its newest entries were last asked for. */
  deepLinkRefreshProp?: number;
}

/** Where the customer's credits went, came from, and are asked for. */
export const MoneyHistoryScreen: ScreenComponent = (props: MoneyHistoryScreenProps) => (
  <ScreenView style={styles.screen}>
    <Image
      source={MoneyThemeManager.images.moneyScreenBackground()}
      resizeMode="cover"
      style={styles.ground}
    />
    <OfCustomer
      navigator={props.navigator}
      renderGuest={(signIn) => (
        <View style={styles.guest}>
          <SignInInvite onSignIn={signIn} />
        </View>
      )}
    >
      <History {...props} />
    </OfCustomer>
  </ScreenView>
);

MoneyHistoryScreen.options = moneyTabOptions(TabBarItemIndex.MONEY_HISTORY);

/**
 * Gives undefined for a type it doesn't know, and the press then opens nothing.
 */
function detailsOf({ type }: MoneyTransactionData) {
  switch (type) {
    case "sent":
      return "zarn.MoneyCreditsSentTransactionDetailsScreen";
    case "received":
      return "zarn.MoneyCreditsReceivedTransactionDetailsScreen";
    case "topup":
      return "zarn.MoneyCreditsToppedUpTransactionDetailsScreen";
    default:
      return undefined;
  }
}

/**
 * A component of its own, so its hooks, and with them the loading, start only when `OfCustomer`
 * draws its children.
 */
function History(props: MoneyHistoryScreenProps) {
  const { navigator, componentId, requestId, filter: wantedFilter, deepLinkRefreshProp } = props;
  // The filter is also the position of a tab: it is compared with the index of the two titles
  // below, so TRANSACTIONS and REQUESTS have to keep to that order.
  const [filter, setFilter] = useState(TRANSACTIONS);
  // The same `page` shapes the question to the server and the reading of its reply, so both have
  // to get the same value.
  const transactions = usePages(
    async (page) => ({
      data: wire.pageOf(
        (await MoneyHistoryService.getHistoryTransactions(wire.historyPage(page))).data,
        page,
      ),
    }),
    ({ entries }) => entries,
  );
  const requests = usePages(
    async (page) => ({
      data: wire.pageOf((await MoneyHistoryService.getHistoryRequests(wire.historyPage(page))).data, page),
    }),
    ({ entries }) => entries,
  );
  /** Known before the list has been loaded again. */
  const [rejected, setRejected] = useState<readonly string[]>([]);

  // Whoever comes back has perhaps sent something, or answered. So has whoever hears news of the balance.
  const balances = useAppSelector(({ moneyInfo }) => moneyInfo.limits);
  // An effect event sees the lists as they are now, so the effects that call it needn't run again
  // whenever a list changes.
  const refresh = useEffectEvent(() => {
    // Balances can change while another screen is in front. Nothing is loaded then; `onAppear`
    // makes up for it later.
    if (!navigator.screenIsCurrentlyVisible()) return;
    for (const { screenState, load } of [transactions, requests]) {
      // Only a list that has arrived is refreshed. One still loading or refreshing isn't asked for
      // twice, and a failed one waits for its retry button. With transactions in SUCCESS and
      // requests in ERROR, just the transactions are loaded.
      if (screenState === ScreenState.SUCCESS) void load(ScreenState.REFRESHING);
    }
  });
  // The subscription ends with the screen or when the navigator changes, or old listeners would go
  // on refreshing.
  useEffect(() => {
    const subscription = navigator.onAppear(() => refresh());
    return () => subscription.remove();
  }, [navigator]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer brings limits of its own
  useEffect(() => refresh(), [balances]);

  // Selects the list and loads it. The test is for undefined and not for falsehood, because the
  // first tab has the index 0.
  const showNewest = useEffectEvent(() => {
    if (wantedFilter === undefined) return;
    setFilter(wantedFilter);
    void (wantedFilter === REQUESTS ? requests : transactions).load();
  });
  // The value matters only as a signal: going from 1000 to 2000 loads again, the same 2000 once
  // more does not, and a missing value or 0 does nothing.
  useEffect(() => {
    if (deepLinkRefreshProp) showNewest();
  }, [deepLinkRefreshProp]);

  // The press is tracked before the type is looked up, so entries that open nothing are counted as
  // well.
  const openTransaction = (data: MoneyTransactionData) => {
    AnalyticsZAT.track("transaction_details");
    const screen = detailsOf(data);
    if (screen) void oneAtATime(navigator).showOverlay({ screen, passProps: { data } });
  };
  // Makes a copy with the new status and leaves the loaded entry as it was. Requests whose code
  // isn't in `rejected` come back unchanged.
  const asAnswered = (request: MoneyCreditsRequestData) =>
    rejected.includes(request.transferRequestCode)
      ? { ...request, status: MoneyRequestStatus.REJECTED }
      : request;
  // The code is noted first, so the row changes without waiting for the server. Codes stay noted
  // as long as the component lives and outweigh the status that a later load brings.
  const reject = (code: string) => {
    setRejected((codes) => [...codes, code]);
    void requests.load(ScreenState.REFRESHING);
  };
  // Takes `showOverlay` from either the plain navigator or the one made by `oneAtATime`. It is
  // called apart from its object and so must work without `this`.
  const showRequest = (
    { showOverlay }: Pick<ScreenNavigator, "showOverlay">,
    shown: { data: MoneyCreditsRequestData } | { requestId: string },
  ) => {
    // A bare code says nothing of the direction, so it goes to the screen for received requests.
    // Only data marked as sent takes the other way.
    const isSent = "data" in shown && shown.data.type === "sent";
    void (isSent
      ? showOverlay({
          screen: "zarn.MoneyCreditsRequestSentDetailsScreen",
          passProps: { data: shown.data, mainScreenNavigator: navigator },
        })
      : showOverlay({
          screen: "zarn.MoneyCreditsRequestReceivedDetailsScreen",
          passProps: { ...shown, mainScreenNavigator: navigator, onRejectSuccess: reject },
        }));
  };
  // Other types are tracked but open nothing.
  const openRequest = (data: MoneyCreditsRequestData) => {
    AnalyticsZAT.track("request_details");
    if (data.type === "sent" || data.type === "received") showRequest(oneAtATime(navigator), { data });
  };

  // The list knows whether the customer has sent the request of a link, or is asked.
  const areRequestsThere = requests.screenState !== ScreenState.LOADING;
  // Looks the code up among the entries loaded so far. With the test's data, RQ2 is found as sent
  // and passes its data, while RQ1, being received, and RQ9, not being found, pass just their
  // code.
  const followLink = useEffectEvent((code: string) => {
    setFilter(REQUESTS);
    const data = requests.entries.find(({ transferRequestCode }) => transferRequestCode === code);
    // What the customer is asked may have been answered since: it is read again.
    showRequest(navigator, data?.type === "sent" ? { data } : { requestId: code });
    // The same link may come again.
    platform.navigation.updateProps(componentId, { requestId: null });
  });
  // Runs when the code arrives or when loading ends, whichever is later. A failed load counts as
  // an end too, and the request is then opened by its code. Once `requestId` is null the effect
  // does nothing.
  useEffect(() => {
    if (requestId && areRequestsThere) followLink(requestId);
  }, [requestId, areRequestsThere]);

  return (
    <View style={styles.panel}>
      <View accessibilityRole="tablist" style={styles.filters}>
        {(["money_transactions", "money_requests"] as const).map((title, index) => (
          <FilterButton
            key={title}
            title={I18n.t(title)}
            isActive={filter === index}
            onPress={() => setFilter(index)}
          />
        ))}
      </View>
      {filter === TRANSACTIONS ? (
        <HistoryList
          pages={transactions}
          keyOf={({ transferCode, topupCode }) => transferCode ?? topupCode}
          renderEntry={(data) => <TransactionRow data={data} onPress={() => openTransaction(data)} />}
          emptyImage={MoneyThemeManager.images.moneyEmptyTransactions()}
          emptyTitle={I18n.t("money_empty_transactions_title")}
        />
      ) : (
        <HistoryList
          pages={requests}
          keyOf={({ transferRequestCode }) => transferRequestCode}
          renderEntry={(entry) => {
            // The row and the press share this copy, so the details also open with the rejected
            // status.
            const data = asAnswered(entry);
            return <RequestRow data={data} onPress={() => openRequest(data)} />;
          }}
          emptyImage={MoneyThemeManager.images.moneyEmptyRequests()}
          emptyTitle={I18n.t("money_empty_requests_title")}
        />
      )}
    </View>
  );
}
