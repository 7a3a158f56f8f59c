import { customerStatusHandler } from "../../../src/account/customerStatusHandler";
import { I18n } from "../../../src/i18n/I18n";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { MoneyUtil } from "../MoneyUtil";
import { AmountForm } from "./AmountForm";

/** How many credits the customer adds by card. A link may lead guests here, who sign in before they pay. */
export const MoneyTopupAmountSelectionScreen: ScreenComponent = ({
  navigator,
}: Pick<ScreenProps, "navigator">) => {
  const goOn = async (topupAmount: number) => {
    const openPayment = () =>
      customerStatusHandler(
        navigator,
        openPayment,
        () =>
          void oneAtATime(navigator).showOverlay({
            screen: "zarn.MoneyTopupCreditsScreen",
            passProps: { topupAmount, mainScreenNavigator: navigator },
          }),
      );
    openPayment();
  };
  return (
    <AmountForm
      navigator={navigator}
      operation="topup"
      title={I18n.t("money_add_credits")}
      confirmEvent="add_confirm_success"
      onConfirm={goOn}
    />
  );
};

MoneyTopupAmountSelectionScreen.options = () => MoneyUtil.getDefaultScreenOptions(false);

export default MoneyTopupAmountSelectionScreen;
