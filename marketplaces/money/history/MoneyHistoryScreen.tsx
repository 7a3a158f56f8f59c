import { useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { customerStatusHandler } from "../../../src/account/customerStatusHandler";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { usePages } from "../../../src/api/usePages";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { ScreenView } from "../../../src/kit/ScreenView";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { TabBarItemIndex } from "../../../src/marketplace/TabBarItemIndex";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { useAppSelector } from "../../../src/store/AppHooks";
import { CustomerState, ScreenState } from "../../../src/store/states";
import type { MoneyCreditsRequestData, MoneyTransactionData } from "../MoneyData";
import { MoneyGradient } from "../MoneyGradient";
import { MoneyHistoryService } from "../MoneyHistoryService";
import { MoneyRequestStatus, MoneyUtil } from "../MoneyUtil";
import { moneyTabOptions } from "../moneyTabOptions";
import { SignInInvite } from "../SignInInvite";
import { MoneyThemeManager } from "../theme/MoneyThemeManager";
import { wire } from "../wire";
import { HistoryList } from "./HistoryList";
import { HistoryRow } from "./HistoryRow";
import { styles } from "./styles";

export interface MoneyHistoryScreenProps extends ScreenProps {
  /** Of a link: the request to show. */
  requestId?: string | null;
  /** Of a link: the list to show. */
  filter?: number;
  /** When a link last asked for the newest transactions. */
  deepLinkRefreshProp?: number;
}

const TRANSACTIONS = 0;
const REQUESTS = 1;

/** Where the customer's credits went, came from, and are asked for. */
export const MoneyHistoryScreen: ScreenComponent = (props: MoneyHistoryScreenProps) => (
  <ScreenView style={styles.screen}>
    <Image
      source={MoneyThemeManager.images.moneyScreenBackground()}
      resizeMode="cover"
      style={styles.ground}
    />
    <Visitor {...props} />
  </ScreenView>
);

MoneyHistoryScreen.options = moneyTabOptions(TabBarItemIndex.MONEY_HISTORY);

/** Begins anew for each customer; guests can sign in. */
function Visitor(props: MoneyHistoryScreenProps) {
  const status = useAppSelector(({ customer }) => customer.status);
  const id = useAppSelector(({ customer }) => customer.id);
  if (status !== CustomerState.SIGNED_OUT) return <History key={id} {...props} />;
  const signIn = () => customerStatusHandler(props.navigator, signIn, () => undefined);
  return (
    <View style={styles.guest}>
      <SignInInvite onSignIn={signIn} />
    </View>
  );
}

const details = {
  sent: "zarn.MoneyCreditsSentTransactionDetailsScreen",
  received: "zarn.MoneyCreditsReceivedTransactionDetailsScreen",
  topup: "zarn.MoneyCreditsToppedUpTransactionDetailsScreen",
} as const;

const isOneOf = <Table extends object>(
  table: Table,
  name: string | undefined,
): name is keyof Table & string => name !== undefined && Object.hasOwn(table, name);

function History(props: MoneyHistoryScreenProps) {
  const { navigator, componentId, requestId, filter: wantedFilter, deepLinkRefreshProp } = props;
  const [filter, setFilter] = useState(TRANSACTIONS);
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
  const refresh = useEffectEvent(() => {
    if (!navigator.screenIsCurrentlyVisible()) return;
    for (const { screenState, load } of [transactions, requests]) {
      if (screenState === ScreenState.SUCCESS) void load(ScreenState.REFRESHING);
    }
  });
  useEffect(() => {
    const subscription = navigator.onAppear(() => refresh());
    return () => subscription.remove();
  }, [navigator]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer brings limits of its own
  useEffect(() => refresh(), [balances]);

  const showNewest = useEffectEvent(() => {
    if (wantedFilter !== TRANSACTIONS) return;
    setFilter(TRANSACTIONS);
    void transactions.load();
  });
  useEffect(() => {
    if (deepLinkRefreshProp) showNewest();
  }, [deepLinkRefreshProp]);

  const openTransaction = (data: MoneyTransactionData) => {
    AnalyticsZAT.track("transaction_details");
    if (!isOneOf(details, data.type)) return;
    void oneAtATime(navigator).showOverlay({ screen: details[data.type], passProps: { data } });
  };
  const reject = (code: string) => {
    setRejected((codes) => [...codes, code]);
    void requests.load(ScreenState.REFRESHING);
  };
  const showRequest = (shown: { data: MoneyCreditsRequestData } | { requestId: string }) => {
    if ("data" in shown && shown.data.type === "sent") {
      const passProps = { ...shown, mainScreenNavigator: navigator };
      return navigator.showOverlay({ screen: "zarn.MoneyCreditsRequestSentDetailsScreen", passProps });
    }
    const passProps = { ...shown, mainScreenNavigator: navigator, onRejectSuccess: reject };
    return navigator.showOverlay({ screen: "zarn.MoneyCreditsRequestReceivedDetailsScreen", passProps });
  };
  const openRequest = (data: MoneyCreditsRequestData) => {
    AnalyticsZAT.track("request_details");
    if (data.type === "sent" || data.type === "received") void showRequest({ data });
  };

  // The list knows whether the customer has sent the request of a link, or is asked.
  const areRequestsThere = requests.screenState !== ScreenState.LOADING;
  const followLink = useEffectEvent((code: string) => {
    setFilter(REQUESTS);
    const data = requests.entries.find(({ transferRequestCode }) => transferRequestCode === code);
    void showRequest(data ? { data } : { requestId: code });
    // The same link may come again.
    platform.navigation.updateProps(componentId, { requestId: null });
  });
  useEffect(() => {
    if (requestId && areRequestsThere) followLink(requestId);
  }, [requestId, areRequestsThere]);

  const { icons } = MoneyThemeManager;
  const drawTransaction = (data: MoneyTransactionData) => {
    const { type, name, contact, topupCode, transferCode, status } = data;
    const kinds = {
      sent: [icons.moneyCreditsSentTransaction, "money_credits_sent"],
      received: [icons.moneyCreditsReceivedTransaction, "money_credits_received"],
      topup: [icons.moneyCreditsTopupTransaction, "money_credits_added"],
    } as const;
    const [icon, title] = isOneOf(kinds, type) ? kinds[type] : [];
    return (
      <HistoryRow
        {...data}
        icon={icon?.()}
        title={title ? I18n.t(title) : ""}
        subtitle={name || contact || topupCode || transferCode}
        statusText={MoneyUtil.getMoneyTransactionStatusText(status)}
        statusColor={MoneyUtil.getMoneyTransactionStatusColor(status)}
        onPress={() => openTransaction(data)}
      />
    );
  };
  const drawRequest = (entry: MoneyCreditsRequestData) => {
    const isRejected = rejected.includes(entry.transferRequestCode);
    const data = isRejected ? { ...entry, status: MoneyRequestStatus.REJECTED } : entry;
    const kinds = {
      sent: [icons.moneyRequestSent, "money_request_sent"],
      received: [icons.moneyRequestReceived, "money_request_received"],
    } as const;
    const [icon, title] = isOneOf(kinds, data.type) ? kinds[data.type] : [];
    return (
      <HistoryRow
        {...data}
        icon={icon?.()}
        title={title ? I18n.t(title) : ""}
        subtitle={data.name || data.contact}
        statusText={MoneyUtil.getMoneyRequestStatusText(data.status)}
        statusColor={MoneyUtil.getMoneyRequestStatusColor(data.status)}
        onPress={() => openRequest(data)}
      />
    );
  };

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
          renderEntry={drawTransaction}
          emptyImage={MoneyThemeManager.images.moneyEmptyTransactions()}
          emptyTitle={I18n.t("money_empty_transactions_title")}
        />
      ) : (
        <HistoryList
          pages={requests}
          keyOf={({ transferRequestCode }) => transferRequestCode}
          renderEntry={drawRequest}
          emptyImage={MoneyThemeManager.images.moneyEmptyRequests()}
          emptyTitle={I18n.t("money_empty_requests_title")}
        />
      )}
    </View>
  );
}

function FilterButton({
  title,
  isActive,
  onPress,
}: {
  title: string;
  isActive: boolean;
  onPress: () => void;
}) {
  const { moneyPlaceholder } = MoneyThemeManager.colors;
  return (
    <Touchable
      accessibilityLabel={title}
      accessibilityRole="tab"
      aria-selected={isActive}
      onPress={onPress}
      style={styles.filter}
    >
      <MoneyGradient color={isActive ? undefined : moneyPlaceholder()} style={styles.frame}>
        <View style={styles.fill}>
          <Text style={[styles.filterText, isActive && styles.activeText]}>{title}</Text>
        </View>
      </MoneyGradient>
    </Touchable>
  );
}
