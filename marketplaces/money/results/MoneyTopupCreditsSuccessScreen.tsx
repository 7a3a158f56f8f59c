/*
 * Follows a top-up by its code and has `useResult` charge the card where the secret and the card's
 * details came along. Once the state is SUCCESS, the receipt shows the code and the amount of the
 * order; until then, or on another outcome, `ResultScreen` shows its own view. The buttons lead to
 * another top-up or home.
 */
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../src/i18n/I18n";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { toAmount } from "../../../src/utils/toAmount";
import type { CardDetails } from "../goOn";
import type { MoneyTopupResult } from "../MoneyData";
import { MoneyRows } from "../MoneyRows";
import { MoneySuccessScreenLayout } from "../MoneySuccessScreenLayout";
import { topUps } from "../moneyOrders";
import { goHome } from "./goHome";
import { ResultScreen } from "./ResultScreen";
import { ResultTitle } from "./ResultTitle";
import { resultOptions } from "./resultOptions";
import { useResult } from "./useResult";

export interface MoneyTopupCreditsSuccessScreenProps extends ScreenProps {
  topupCode: string;
  /** Absent where the payment was made before. */
  clientSecret?: string;
  /**
   * With a secret but without these, the payment isn't sent, only followed; the tests hold the
   * screen to that.
   */
  cardDetails?: CardDetails;
  /** The answer to the top-up, as its sheet hands it on. Nothing reads it yet: the screen asks for the order itself. */
  data?: MoneyTopupResult;
}

/** Charges the card for a top-up, and follows the credits until they are there. */
export const MoneyTopupCreditsSuccessScreen: ScreenComponent = (
  props: MoneyTopupCreditsSuccessScreenProps,
) => {
  const { navigator, topupCode, clientSecret, cardDetails } = props;
  // The order can be undefined, so the amount is read with `?.`, while the code on the receipt
  // comes from the props and is there from the start.
  const { state, order } = useResult({
    navigator,
    kind: topUps(clientSecret),
    code: topupCode,
    cardDetails,
    onSuccess: () => AnalyticsZAT.track("page_success", { type: "add_money" }),
  });
  // No contact is passed, so the title is the bare sentence. `isCardShareKept` is left out too, so
  // a failed top-up doesn't speak of credits that weren't sent on.
  return (
    <ResultScreen navigator={navigator} state={state} code={topupCode}>
      <MoneySuccessScreenLayout
        title={<ResultTitle text={I18n.t("money_topup_success")} />}
        mainContent={
          <MoneyRows
            hasLines
            rows={[
              { label: I18n.t("money_transaction_id"), value: topupCode, isSelectable: true },
              { label: I18n.t("money_topup_success_total"), value: toAmount(order?.amount) },
            ]}
          />
        }
        button1Text={I18n.t("money_topup_again").toUpperCase()}
        onButton1Press={() =>
          void oneAtATime(navigator).push({ screen: "zarn.MoneyTopupAmountSelectionScreen" })
        }
        button2Text={I18n.t("money_back_home").toUpperCase()}
        onButton2Press={() => goHome(navigator)}
      />
    </ResultScreen>
  );
};

MoneyTopupCreditsSuccessScreen.options = resultOptions;

export default MoneyTopupCreditsSuccessScreen;
