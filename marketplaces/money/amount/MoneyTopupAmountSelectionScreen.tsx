/*
 * Takes the amount to add and hands it to the top-up overlay; no payment is made here. The
 * screen's own navigator goes along as `mainScreenNavigator`, besides being the one that opens the
 * overlay.
 */
import { I18n } from "../../../src/i18n/I18n";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { MoneyUtil } from "../MoneyUtil";
import { OfMoneyCustomer } from "../OfMoneyCustomer";
import { AmountForm } from "./AmountForm";

/** How many credits the customer adds by card. */
export const MoneyTopupAmountSelectionScreen: ScreenComponent = ({
  navigator,
}: Pick<ScreenProps, "navigator">) => {
  const title = I18n.t("money_add_credits");
  // `void` drops the overlay's promise, so onConfirm resolves without waiting for the overlay to
  // open or close.
  return (
    <OfMoneyCustomer navigator={navigator} title={title}>
      <AmountForm
        navigator={navigator}
        operation="topup"
        title={title}
        confirmEvent="add_confirm_success"
        onConfirm={async (topupAmount) =>
          void oneAtATime(navigator).showOverlay({
            screen: "zarn.MoneyTopupCreditsScreen",
            passProps: { topupAmount, mainScreenNavigator: navigator },
          })
        }
      />
    </OfMoneyCustomer>
  );
};

MoneyTopupAmountSelectionScreen.options = () => MoneyUtil.getDefaultScreenOptions(false);

export default MoneyTopupAmountSelectionScreen;
