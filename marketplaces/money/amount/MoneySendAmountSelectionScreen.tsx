/*
 * Sends credits to a person or to the coffee merchant from the settings. On confirmation the
 * amount is held against the transferable balance: what the balance covers goes out at once
 * through moveCredits, while a shortfall opens an overlay that gets the finished payload and the
 * sum a card has to add. The recipient's customer code decides between an ordinary transfer and
 * one with an invitation. Both ways share one payload, so address and message are the same however
 * it is paid.
 */
import { useState } from "react";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { refusalOf } from "../../../src/ordering/placeOrder";
import { useAppSelector } from "../../../src/store/AppHooks";
import { addressOf } from "../addressOf";
import { ContactPlaceholders } from "../ContactPlaceholders";
import { goOn } from "../goOn";
import { MoneyIntents } from "../MoneyConstants";
import type { MoneyRecentRecipient, MoneyTransferPayload } from "../MoneyData";
import { MoneySendCreditsService } from "../MoneySendCreditsService";
import { MoneyUtil } from "../MoneyUtil";
import { isMoneyInfoKnown } from "../moneyInfo";
import { moveCredits, transferKey } from "../moveCredits";
import { OfMoneyCustomer } from "../OfMoneyCustomer";
import { shortfall } from "../shortfall";
import { showHistory, TRANSACTIONS } from "../showHistory";
import { usePrice } from "../usePrice";
import { isReachable } from "../useRecents";
import { AmountForm } from "./AmountForm";
import { WhoAndWhy } from "./WhoAndWhy";

export interface MoneySendAmountSelectionScreenProps extends ScreenProps {
  recipient?: MoneyRecentRecipient;
  /** Pays the coffee merchant, who is the recipient where there is no other. */
  isCoffee?: boolean;
}

/** How many credits somebody is to get. They go out from here, or a card pays first what the balance lacks. */
export const MoneySendAmountSelectionScreen: ScreenComponent = (
  props: MoneySendAmountSelectionScreenProps,
) => (
  <OfMoneyCustomer navigator={props.navigator} title={I18n.t("money_send_credits")}>
    <Sending {...props} />
  </OfMoneyCustomer>
);

MoneySendAmountSelectionScreen.options = () => MoneyUtil.getDefaultScreenOptions(false);

function Sending(props: MoneySendAmountSelectionScreenProps) {
  const { navigator, isCoffee } = props;
  const info = useAppSelector(({ moneyInfo }) => moneyInfo);
  const { coffee, invitation, transferableBalance } = info;
  const [message, setMessage] = useState("");
  // A recipient that was passed in wins over `isCoffee`. With neither, an empty object stands in,
  // so the fields can be read below without a check and `send` leaves the verdict to isReachable.
  const recipient: MoneyRecentRecipient = props.recipient ?? (isCoffee ? coffee : {});
  const { email, customerCode } = recipient;
  // Without a customer code the recipient has no account: the invitation call is used, and the
  // screens that follow are told so.
  const isUnregisteredUser = !customerCode;
  const price = usePrice();

  const send = async (amount: number) => {
    // The settings may name no merchant.
    if (!isReachable(recipient)) throw refusalOf({ error: I18n.t("common_something_went_wrong") });
    // A shortfall of 0 becomes null, which is what the payload carries when no card is needed.
    // With a balance of 50.1, an amount of 62.6 gives 12.5 and an amount of 50.1 gives null.
    const topupAmount = shortfall(transferableBalance, amount) || null;
    const payload: MoneyTransferPayload = { ...addressOf(recipient), amount, message, topupAmount };
    if (topupAmount) {
      // The merchant can also arrive as an ordinary recipient, without `isCoffee`. The email
      // tells, with upper and lower case counted as equal; a recipient without an email doesn't
      // match.
      const isMerchant = Boolean(email) && email?.toLowerCase() === coffee.email.toLowerCase();
      await navigator.showOverlay({
        screen: "zarn.MoneyInsufficientCreditsScreen",
        passProps: {
          mainScreenNavigator: navigator,
          intent: MoneyIntents.SEND,
          topupAmount,
          moneyTransferPayload: payload,
          isUnregisteredUser,
          isCoffee: Boolean(isCoffee) || isMerchant,
        },
      });
      // The overlay has the payload now. Going on from here would send the credits without the
      // card's part.
      return;
    }
    const { transferCredits, transferInvitationCredits } = MoneySendCreditsService;
    // `lack` is 0 because a shortfall has already left through the overlay above.
    const result = await moveCredits({
      key: transferKey(payload),
      name: payload.mappedName,
      total: amount,
      lack: 0,
      send: () => (isUnregisteredUser ? transferInvitationCredits(payload) : transferCredits(payload)),
      onLook: () => showHistory(navigator, TRANSACTIONS),
    });
    // No result ends the matter quietly. A result that goOn doesn't take on, such as one with the
    // status FAILED, is thrown as a refusal, so that the form shows the text and the customer can
    // try again.
    if (result && !(await goOn(navigator, result, { isUnregisteredUser }))) {
      throw refusalOf({ error: I18n.t("money_transaction_failed_message") });
    }
  };

  // While the balance falls short the form gets no send title, since confirming then leads to the
  // card and sends nothing yet. A recipient who was passed in shows at once; one that comes from
  // the settings has a placeholder until they are known.
  return (
    <AmountForm
      navigator={navigator}
      operation="send"
      title={I18n.t("money_send_credits")}
      sendTitle={(amount) =>
        shortfall(transferableBalance, amount) > 0
          ? undefined
          : I18n.t("money_send_amount", { price: price(amount) })
      }
      confirmEvent="send_confirm_success"
      onConfirm={send}
    >
      {props.recipient || isMoneyInfoKnown(info) ? (
        <WhoAndWhy
          navigator={navigator}
          recipient={recipient}
          invitation={invitation.alert}
          message={message}
          onChangeMessage={setMessage}
        />
      ) : (
        <ContactPlaceholders count={1} size={40} />
      )}
    </AmountForm>
  );
}

export default MoneySendAmountSelectionScreen;
