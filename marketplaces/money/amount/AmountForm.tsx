import { type ReactNode, useEffect, useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useHeldScreen } from "../../../src/navigation/useHeldScreen";
import { WhenOnline } from "../../../src/ordering/WhenOnline";
import { ErrorLine } from "../ErrorLine";
import { amountGap, MoneyAmountEntry, readAmount } from "../MoneyAmountEntry";
import { MoneyApiError } from "../MoneyApiError";
import { MoneyPrimaryButton } from "../MoneyPrimaryButton";
import { MoneyScreenWrapper } from "../MoneyScreenWrapper";
import { areLimitsKnown } from "../moneyInfo";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";
import { useMoneyInfo } from "../useMoneyInfo";
import { useWork } from "../useWork";
import { findLimitError, type Operation } from "./findLimitError";

interface AmountFormProps {
  navigator: ScreenNavigator;
  operation: Operation;
  title: string;
  /** What the button says where its press sends the amount, and no sheet follows. */
  sendTitle?: (amount: number) => string | undefined;
  /** Of the event that tells of an amount within the limits. */
  confirmEvent: string;
  /** Whom it is about, and what for. */
  children?: ReactNode;
  /** What it throws is told, and the amount stays for another try. */
  onConfirm: (amount: number) => Promise<void>;
}

/** Asks how much it is to be. The amount goes on once the customer's limits are known and allow it. */
export function AmountForm(props: AmountFormProps) {
  const { navigator, operation, title, sendTitle, confirmEvent, children, onConfirm } = props;
  const info = useMoneyInfo();
  // Only what is sent comes out of the balance.
  const isKnown = operation === "send" ? info.isKnown : areLimitsKnown(info);
  const [value, setValue] = useState("");
  const { isBusy, error, setError, run } = useWork();
  useHeldScreen(navigator, isBusy);
  const amount = readAmount(value);
  // A small phone has no room for all: what is needed next are the keys, at the end.
  const page = useRef<ScrollView>(null);
  useEffect(() => {
    if (isKnown) page.current?.scrollToEnd({ animated: false });
  }, [isKnown]);
  // An answer without limits is as good as none.
  const hasFailed = !isKnown && (info.isError || info.isSuccess);

  const confirm = () => {
    const limitError = findLimitError(operation, amount, info.limits[operation]);
    if (limitError) return setError(limitError);
    void run(async () => {
      AnalyticsZAT.track(confirmEvent);
      await onConfirm(amount);
    });
  };

  return (
    <MoneyScreenWrapper navigator={navigator} title={title} hideBackButton={isBusy} hideHelpButton={isBusy}>
      {hasFailed ? (
        <MoneyApiError
          title={info.errorMessage || I18n.t("common_something_went_wrong")}
          onRetry={info.reload}
          style={styles.failure}
        />
      ) : (
        <>
          <ScrollView ref={page} contentContainerStyle={styles.content}>
            {children}
            <MoneyAmountEntry value={value} onChange={setValue} disabled={isBusy} />
          </ScrollView>
          <View style={styles.footer}>
            <ErrorLine text={error} />
            <WhenOnline style={styles.offline}>
              <MoneyPrimaryButton
                title={(amount > 0 && sendTitle?.(amount)) || I18n.t("money_continue")}
                // Nobody knows yet how much the customer may move.
                isLoading={isBusy || info.isLoading || !isKnown}
                disabled={!(amount > 0)}
                onPress={confirm}
              />
            </WhenOnline>
          </View>
        </>
      )}
    </MoneyScreenWrapper>
  );
}

const styles = MoneyStyleSheet.create({
  failure: { flex: 1, justifyContent: "center" },
  content: {
    flexGrow: 1,
    justifyContent: "space-between",
    gap: amountGap,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: amountGap,
  },
  footer: { gap: 12, padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 15" },
  offline: { height: 52, borderRadius: 12 },
});
