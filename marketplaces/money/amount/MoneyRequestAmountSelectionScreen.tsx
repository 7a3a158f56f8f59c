/*
 * Asks another person for credits. The amount comes from the form and the message is held in state
 * here; on confirmation both are joined with the recipient's address into one request. The call
 * runs through sendToFriend, which is given a key, the sending function and a way to the request
 * history. Only when that yields data does the success screen open with it.
 */
import { useState } from "react";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { isRecord } from "../../../src/utils/isRecord";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { addressOf } from "../addressOf";
import { leadOn } from "../goOn";
import type { MoneyCreditsRequestData, MoneyRecipient } from "../MoneyData";
import { MoneyRequestCreditsService } from "../MoneyRequestCreditsService";
import { MoneyUtil } from "../MoneyUtil";
import { sendToFriend } from "../moveCredits";
import { OfMoneyCustomer } from "../OfMoneyCustomer";
import { REQUESTS, showHistory } from "../showHistory";
import { usePrice } from "../usePrice";
import { AmountForm } from "./AmountForm";
import { WhoAndWhy } from "./WhoAndWhy";

export interface MoneyRequestAmountSelectionScreenProps extends ScreenProps {
  recipient: MoneyRecipient;
}

/**
 * A body that is no record throws inside `send`, so the promise rejects instead of handing an
 * unreadable answer to the success screen. The fields themselves aren't checked: the cast takes
 * them as they come.
 */
function readRequest(data: unknown): MoneyCreditsRequestData {
  if (!isRecord(data)) throw new Error("The answer can't be read");
  return withoutNulls(data) as unknown as MoneyCreditsRequestData;
}

/** How many credits somebody is asked for. */
export const MoneyRequestAmountSelectionScreen: ScreenComponent = (
  props: MoneyRequestAmountSelectionScreenProps,
) => (
  <OfMoneyCustomer navigator={props.navigator} title={I18n.t("money_request_credits")}>
    <Asking {...props} />
  </OfMoneyCustomer>
);

MoneyRequestAmountSelectionScreen.options = () => MoneyUtil.getDefaultScreenOptions(false);

function Asking({ navigator, recipient }: MoneyRequestAmountSelectionScreenProps) {
  const [message, setMessage] = useState("");
  const price = usePrice();
  const { email, phoneNumber, customerCode } = recipient;

  const ask = async (amount: number) => {
    const wish = { ...addressOf(recipient), amount, message };
    // The key names the person by the first of code, phone number and email that isn't empty, then
    // the amount: 20 credits from customer ZC1 give `ask/ZC1/20`. The message isn't part of it, so
    // the same amount with other words has the same key.
    const data = await sendToFriend({
      key: `ask/${customerCode || phoneNumber || email}/${amount}`,
      send: async () => readRequest((await MoneyRequestCreditsService.requestCredits(wish)).data),
      risk: "money_ask_again_message",
      onLook: () => showHistory(navigator, REQUESTS),
    });
    // Without data there is nothing to show, so the customer stays on this screen.
    if (!data) return;
    await leadOn(navigator, {
      screen: "zarn.MoneyRequestCreditsSuccessScreen",
      passProps: { data },
    });
  };

  return (
    <AmountForm
      navigator={navigator}
      operation="request"
      title={I18n.t("money_request_credits")}
      sendTitle={(amount) => I18n.t("money_request_amount", { price: price(amount) })}
      confirmEvent="request_confirm_success"
      onConfirm={ask}
    >
      <WhoAndWhy navigator={navigator} recipient={recipient} message={message} onChangeMessage={setMessage} />
    </AmountForm>
  );
}

export default MoneyRequestAmountSelectionScreen;
