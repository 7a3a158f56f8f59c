import type { OpenRequest, ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import type { PaymentIntentRequest } from "../../src/payment/PaymentService";
import { appStore } from "../../src/store/appStore";
import { MoneyIntents } from "./MoneyConstants";
import type { MoneyTransferResult } from "./MoneyData";
import { MoneyInfoActions } from "./MoneyInfoActions";
import { MoneyTransactionStatus } from "./MoneyUtil";

/** What pays a top-up, or what a transfer lacks. It goes to the screen that makes the payment, and to no other call. */
export type CardDetails = Pick<
  PaymentIntentRequest,
  "paymentMethodCode" | "cvv" | "idCustomerToken" | "applePayToken"
>;

/** A transfer that the server has taken. */
export interface TakenTransfer {
  transferCode: string;
  /** Of the payment that it waits for. */
  clientSecret?: string | null;
  cardDetails?: CardDetails;
  /** It goes along with an invitation. */
  isUnregisteredUser?: boolean;
}

/**
 * Leads on from where something was sent, and settles once the next screen covers it: until then a press would send it
 * again. Should that screen fail to load, the home is the place to see what has become of it.
 */
export const leadOn = (navigator: ScreenNavigator, request: OpenRequest): Promise<unknown> =>
  navigator.push(request).catch(() => navigator.popToRoot());

/**
 * Leads on from a transfer's first answer: to its code, or to its result. Says no where the server has refused it, and
 * has the balance read anew: it may not be what it was thought to be.
 */
export async function goOn(
  navigator: ScreenNavigator,
  { status, transferCode, clientSecret }: MoneyTransferResult,
  { isUnregisteredUser, cardDetails }: Pick<TakenTransfer, "isUnregisteredUser" | "cardDetails">,
): Promise<boolean> {
  const { VERIFICATION_REQUIRED, SUCCESS, PENDING, TOPUP_PENDING } = MoneyTransactionStatus;
  // Only who has chosen a card can pay what is missing.
  const payment = cardDetails && { clientSecret, cardDetails };
  if (status === VERIFICATION_REQUIRED) {
    const passProps = { intent: MoneyIntents.SEND, transferCode, isUnregisteredUser, ...payment };
    await leadOn(navigator, { screen: "zarn.MoneyOtpScreen", passProps });
    return true;
  }
  const isOnTheWay = status === SUCCESS || status === PENDING || (status === TOPUP_PENDING && cardDetails);
  if (!isOnTheWay) {
    appStore.dispatch(MoneyInfoActions.fetchInfo());
    return false;
  }
  const passProps = { transferCode, clientSecret, isUnregisteredUser, ...payment };
  await leadOn(navigator, { screen: "zarn.MoneySendCreditsSuccessScreen", passProps });
  return true;
}
