/*
 * Puts the wallet together from the balance, the actions, the lists and a note on older movements.
 * The data comes from one hook, whose status is what `FeedbackView` gets to choose between loader,
 * error and page. The screens opened for a top-up, a withdrawal or a gift card receive callbacks
 * that load the wallet again after success. The modals and the filter overlay share one guard
 * against double taps. Coming back to the screen also loads again if a withdrawal was left without
 * an answer.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { ScrollView, View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { Tabs } from "../../kit/Tabs";
import { useIsCramped } from "../../kit/useIsCramped";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { isWithdrawalLost } from "../lostWithdrawals";
import { type BankTransferSummary, useWallet } from "../useWallet";
import { Balance } from "./Balance";
import { Credits, type CreditType } from "./Credits";
import { HistoricalNote } from "./HistoricalNote";
import { styles } from "./styles";
import { Transfers } from "./Transfers";
import { type WalletAction, WalletActions } from "./WalletActions";

/**
 * The order must match the titles and views given to `Tabs`, since tabs are reported by index and
 * looked up here.
 */
const transactionTypes = ["wallet", "transfers"] as const;
type TransactionType = (typeof transactionTypes)[number];

/** What the withdrawal is told about limits and the balance. */
function withdrawalOf(summary: BankTransferSummary) {
  // Missing values count as 0. The amount on offer is capped by the maximum, but the check against
  // the minimum uses the full balance. With limits of 50 and 300 and a balance of 500, the offer
  // is 300 and the balance suffices, provided `canOpenRequest` is true; an absent answer counts as
  // a no.
  const { minWithdraw = 0, maxWithdraw = 0, withdrawBalance = 0 } = summary;
  return {
    minWithdraw,
    maxWithdraw,
    withdrawBalance: Math.min(withdrawBalance, maxWithdraw),
    btWarningMessage: summary.btWarningMessage,
    disableOpenRequestMessage: summary.disableOpenRequestMessage,
    isInsufficientBalance: summary.canOpenRequest !== true || withdrawBalance < minWithdraw,
  };
}

/** The customer's credits: what is there, what moved it, and what can be done with it. */
export const WalletScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const wallet = useWallet();
  // The empty object lets the code below read the summary before one has been loaded.
  const { status, bankTransferData = {}, load, getWalletData } = wallet;
  const { walletTopUpEnabled, currencyName } = useAppSelector(({ settings }) => settings.country);
  const [transactionType, setTransactionType] = useState<TransactionType>("wallet");
  const [creditType, setCreditType] = useState<CreditType>("all");
  const [isCollapsed, setCollapsed] = useState(false);
  // Created once through the initializer. A new guard on each render would forget the tap that it
  // is still holding others back for.
  const [taps] = useState(() => oneAtATime(navigator));

  // Who has sent something to the bank without an answer looks for it here.
  const lookAgain = useEffectEvent(() => status === ScreenState.SUCCESS && void load(undefined, true));
  useEffect(() => {
    // The check is asynchronous, so the status is read only after it. As an effect event,
    // `lookAgain` sees the status of the latest render without being a dependency, and the
    // listener isn't set up anew with each change. Unless the wallet has loaded successfully,
    // nothing is requested.
    const subscription = navigator.onAppear(async () => {
      if (await isWithdrawalLost()) lookAgain();
    });
    return () => subscription.remove();
  }, [navigator]);

  const showHowItGoesOn = () =>
    void navigator.push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: { unstructured: "/bank-transfer-web" },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  const addCredits = () =>
    void taps.showModal({
      screen: "zarn.WalletTopUpScreen",
      passProps: { onTopUpSuccess: () => void getWalletData() },
    });
  const transferToBank = () => {
    AnalyticsZAT.track("bank_transfer_button");
    void taps.showModal({
      screen: "zarn.BankTransferScreen",
      passProps: {
        ...withdrawalOf(bankTransferData),
        // The next page is handed to `load` instead of being opened here, so that reloading the
        // wallet and moving on are handled together.
        onCreateRequestSuccess: () => void load(showHowItGoesOn),
      },
    });
  };
  const redeemGiftCard = () => {
    AnalyticsZAT.track("redeem_giftcard_button");
    void taps.showModal({
      screen: "zarn.GiftCardRedeemScreen",
      passProps: { currencyName, onSuccess: () => void getWalletData() },
    });
  };
  // Top-up appears only where the country's settings allow it. `as const` keeps the icon a literal
  // type, as `WalletAction` demands.
  const actions: WalletAction[] = [
    ...(walletTopUpEnabled
      ? [{ icon: "addCredits", title: I18n.t("add_credits"), onPress: addCredits } as const]
      : []),
    { icon: "bankTransfer", title: I18n.t("bank_transfer"), onPress: transferToBank },
    { icon: "redeemGiftCard", title: I18n.t("redeem_gift_card"), onPress: redeemGiftCard },
  ];

  // The same element serves with and without tabs. It gets the guard as its navigator, so a double
  // tap on the filter is covered too.
  const credits = (
    <Credits navigator={taps} wallet={wallet} creditType={creditType} setCreditType={setCreditType} />
  );
  const isCramped = useIsCramped();
  // In a cramped layout the whole page scrolls, and the list needs a height of its own in place of
  // `flex: 1`.
  const Page = isCramped ? ScrollView : View;
  const openTab = (index: number) => {
    // An index outside the list falls back to the credits.
    const type = transactionTypes[index] ?? "wallet";
    if (type === "transfers") AnalyticsZAT.track("transfers_tab");
    setTransactionType(type);
  };
  return (
    <FeedbackView
      state={status}
      renderLoader={() => <ProgressLoader />}
      errorView={{ message: I18n.t("something_went_wrong"), buttonAction: () => void load() }}
    >
      {() => (
        <Page style={styles.screen}>
          <Balance balance={wallet.balance} />
          <WalletActions actions={actions} />
          <View style={isCramped ? styles.longList : styles.list}>
            {bankTransferData.enabledBankTransfers ? (
              <Tabs
                tabs={[I18n.t("credits"), I18n.t("transfers")]}
                initialActiveTabIndex={transactionTypes.indexOf(transactionType)}
                onTabChange={openTab}
                shouldRemoveInactive
                slideStyle={styles.slide}
                views={[credits, <Transfers key="transfers" transfers={bankTransferData.transfers} />]}
              />
            ) : (
              credits
            )}
          </View>
          <HistoricalNote isCollapsed={isCollapsed} onDismiss={() => setCollapsed(true)} />
        </Page>
      )}
    </FeedbackView>
  );
};

// A function, so the title is translated when the options are asked for and not when the module
// loads.
WalletScreen.options = () => ({ topBar: { title: { text: I18n.t("zarn_credits") } } });
