/*
 * Shows the receipt of a credits request straight from the `data` it is handed. Nothing is
 * followed here, so `ResultScreen` gets the fixed state SUCCESS and its waiting view doesn't come
 * up. The sender's email is the one value taken from the store. Each appearance of the screen is
 * reported to analytics, and the two buttons begin another request or lead home.
 */
import { useEffect } from "react";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../src/i18n/I18n";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { useAppSelector } from "../../../src/store/AppHooks";
import { toAmount } from "../../../src/utils/toAmount";
import { MoneyIntents } from "../MoneyConstants";
import type { MoneyCreditsRequestData } from "../MoneyData";
import { MoneyRows } from "../MoneyRows";
import { MoneySuccessScreenLayout } from "../MoneySuccessScreenLayout";
import { goHome } from "./goHome";
import { ResultScreen } from "./ResultScreen";
import { ResultTitle } from "./ResultTitle";
import { resultOptions } from "./resultOptions";

export interface MoneyRequestCreditsSuccessScreenProps extends ScreenProps {
  /** The request, as the server has taken it. */
  data: MoneyCreditsRequestData;
}

/** Confirms that somebody was asked for credits. */
export const MoneyRequestCreditsSuccessScreen: ScreenComponent = ({
  navigator,
  data,
}: MoneyRequestCreditsSuccessScreenProps) => {
  const sender = useAppSelector(({ customer }) => customer.email);
  // The customer sees `transferRequestCode` as the transaction id, while analytics gets
  // `transferCode` under that name and the request's code as the reference number.
  const { transferRequestCode, transferCode, contact, amount } = data;
  useEffect(() => {
    // Tied to appearing rather than to mounting, so a return to the screen after something covered
    // it is reported as well.
    const subscription = navigator.onAppear(() =>
      AnalyticsZAT.track("page_success", {
        type: "request",
        transactionId: transferCode,
        topupId: null,
        referenceNumber: transferRequestCode,
      }),
    );
    // If the old listener stayed when one of the codes changed, a single appearance would be
    // reported twice, once with outdated codes.
    return () => subscription.remove();
  }, [navigator, transferCode, transferRequestCode]);

  return (
    <ResultScreen navigator={navigator} state="SUCCESS" code={transferRequestCode}>
      <MoneySuccessScreenLayout
        title={<ResultTitle text={I18n.t("money_requested_credits_success")} contact={contact} />}
        mainContent={
          <MoneyRows
            hasLines
            rows={[
              { label: I18n.t("money_transaction_id"), value: transferRequestCode, isSelectable: true },
              { label: I18n.t("money_sender"), value: sender, isSelectable: true },
              { label: I18n.t("money_receiver"), value: contact, isSelectable: true },
              { label: I18n.t("money_request_success_total"), value: toAmount(amount) },
            ]}
          />
        }
        button1Text={I18n.t("money_request_again").toUpperCase()}
        onButton1Press={() =>
          void oneAtATime(navigator).push({
            screen: "zarn.MoneyContactsScreen",
            passProps: { intent: MoneyIntents.REQUEST },
          })
        }
        button2Text={I18n.t("money_back_home").toUpperCase()}
        onButton2Press={() => goHome(navigator)}
      />
    </ResultScreen>
  );
};

MoneyRequestCreditsSuccessScreen.options = resultOptions;

export default MoneyRequestCreditsSuccessScreen;
