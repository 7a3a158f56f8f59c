import { Alert } from "react-native";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../src/api/showGenericError";
import { findOrder } from "../../../src/checkout/findOrder";
import { getOrderOwner } from "../../../src/checkout/getOrderOwner";
import { type SendingEnd, sendOrder } from "../../../src/checkout/sendOrder";
import { type UnsettledOrder, unsettledOrder } from "../../../src/checkout/unsettledOrder";
import { mapTrackingContext } from "../../../src/cms/foodTracking";
import { I18n } from "../../../src/i18n/I18n";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { openPayment } from "../../../src/marketplace/openPayment";
import { isAskedAgain } from "../../../src/payment/followPayment";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { appStore } from "../../../src/store/appStore";
import { RequestState, ScreenState } from "../../../src/store/states";
import { present } from "../../../src/utils/present";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { hasExpired } from "../basketFailures";
import type { FoodAnswer } from "../FoodApi";
import { FoodCartWarningMessageUtil } from "../FoodCartWarningMessageUtil";
import type { FoodPlacedOrder } from "../FoodCheckoutService";
import { FoodCheckoutSessionError, FoodPaymentMethodType } from "../FoodConstants";
import { FoodCheckoutService, FoodOrderTrackingService } from "../FoodServices";
import { FoodAnalytics } from "../FoodUtils";
import type { FoodCheckout } from "./FoodCheckout";
import { type RequestErrorType, requestErrorType } from "./FoodCheckoutState";
import { storeLastUsedPayment } from "./lastUsedPayment";
import { groupOfOrder } from "./orderStatus";
import { type FoodPayment, payIntent } from "./payIntent";
import { mapPaymentMethodToFoodPaymentMethodCode } from "./paymentCodes";

/** Milliseconds between two questions, and how long they go on until the customer is asked. */
const PACE = 1000;
const PATIENCE = 120_000;

interface Refused {
  response?: { data?: { type?: string; error?: { order_nr?: unknown } | null } | null };
}
const refusalOf = (error: unknown) => (error as Refused | undefined)?.response?.data ?? {};

/** Takes a checkout from the press on the button to the order that is followed. One press, one order. */
export class FoodPlacement {
  /** What is known of the order. */
  private order: FoodPlacedOrder = {};
  /** How it is paid: what was chosen at the press. Nothing once the payment may have been sent off. */
  private payment: FoodPayment | undefined;
  /** What the customer was told to pay when they pressed. */
  private shownAmount: number | undefined;
  private isSheetOpen = false;
  private isRunning = false;

  constructor(readonly checkout: FoodCheckout) {}

  /** Whose order it is, and out of which basket. */
  private get owner(): string {
    const store = appStore.getState();
    return [store ? getOrderOwner(store, false) : "", this.checkout.visit.sessionCode].join(":");
  }

  /** Holds the app's screens in place for as long as the work lasts, and does only one work at a time. */
  private async run(work: () => Promise<void>): Promise<void> {
    if (this.isRunning) return;
    this.isRunning = true;
    const close = openPayment.begin();
    try {
      await work();
    } catch (error) {
      // Loading again finds out how far it came.
      this.checkout.presentErrorScreen(error);
    } finally {
      this.isRunning = false;
      close();
    }
  }

  private wait(): void {
    this.checkout.set({
      inPaymentFlow: true,
      requestState: RequestState.LOADING,
      screenState: ScreenState.LOADING,
    });
  }

  /** Shows the basket, or what became of it if it was ordered before. */
  load = (): Promise<void> => this.run(() => this.open());

  private async open(): Promise<void> {
    const session = await this.checkout.getCheckoutSessionRequest().catch(() => undefined);
    if (!session) return;
    const lost = await unsettledOrder.read(this.owner);
    if (session.orderNr) await this.resume(session.orderNr);
    else if (lost && !lost.orderNumber) await this.seek(lost);
  }

  /** An order is about to leave, or on its way. */
  isPlacing(): boolean {
    return this.isRunning || this.isSheetOpen;
  }

  /**
   * Sums up what is about to be ordered. The sheet then checks and places it. A wallet's token is good for the
   * amount that the customer has approved there.
   */
  placeOrderRequestAnimation = (applePayToken?: string, approvedAmount?: number): void => {
    const { state, opener } = this.checkout;
    const { data, restaurantData, selectedPaymentMethod = "" } = state;
    if (state.requestState === RequestState.LOADING || this.isPlacing() || !data) return;
    this.isSheetOpen = true;
    const isByCard = selectedPaymentMethod === PaymentMethods.CC;
    this.shownAmount = approvedAmount ?? data.orderPaymentAmount;
    this.payment = {
      paymentMethodCode: selectedPaymentMethod,
      idCustomerToken: isByCard ? state.paymentCardID : undefined,
      cvv: isByCard && data.paymentRequireCvv ? state.paymentCardCVV : undefined,
      adcbTokenCode: state.adcbCardDetails?.adcbTokenCode,
      applePayToken,
    };
    const isCollected = data.deliveryType === "self_pickup";
    const sheet = {
      screen: "zarn.FoodPlacingOrderScreen",
      passProps: {
        shouldShowLoader: !data.paymentRequireCompletion,
        onMount: this.canPlaceOrder,
        placeOrder: this.placeOrderRequest,
        onDismiss: () => {
          this.isSheetOpen = false;
        },
        addressTitle: I18n.t(isCollected ? "food_pick_up_at" : "food_delivering_to"),
        selectedAddress: isCollected
          ? { streetAddress: restaurantData.restaurant.address }
          : this.checkout.getSelectedAddress(),
        orderPaymentAmount: data.orderPaymentAmount,
        paymentMethodCode: selectedPaymentMethod,
        ...(isByCard && { creditCardType: state.ccType, creditCardMask: state.paymentCardMask }),
        couponInfoCode: data.couponInfo?.errorMessage ? undefined : data.couponInfo?.code,
        altTextCOD: isCollected ? I18n.t("food_pay_with_cash_pickup") : undefined,
      },
    } as const;
    // Whoever opens something else at the same time doesn't order.
    void opener.showOverlay(sheet).then((answer) => {
      if (answer === false) this.isSheetOpen = false;
    });
  };

  /** Whether the basket is still what the customer has agreed to. If not, they are told and decide anew. */
  private isAsShown(): boolean {
    const { data, selectedPaymentMethod } = this.checkout.state;
    const isSameAmount = data?.orderPaymentAmount === this.shownAmount;
    if (!isSameAmount) Alert.alert(I18n.t("food_total_changed_title"), I18n.t("food_total_changed"));
    return isSameAmount && selectedPaymentMethod === this.payment?.paymentMethodCode;
  }

  /** Asks whether the basket can be ordered as it was shown. */
  private canPlaceOrder = async (callback: (isHeldBack: boolean) => void): Promise<void> => {
    const { checkout } = this;
    let hasNewWarning = false;
    try {
      await checkout.request({
        service: async () => {
          const answer = await FoodCheckoutService.canPlaceOrder(checkout.visit.sessionCode);
          const warning = answer.data?.data?.generated?.checkoutWarningPopup;
          // Before it is shown, which makes it an old one.
          hasNewWarning = await FoodCartWarningMessageUtil.hasNewWarning(warning?.uniqueId);
          return answer;
        },
      });
      callback(!this.isAsShown() || hasNewWarning);
    } catch (error) {
      callback(true);
      if (!checkout.mounted) return;
      if (refusalOf(error).type === FoodCheckoutSessionError.LINKED_TO_ORDER) await this.load();
      else if (hasExpired(error)) checkout.presentErrorScreen(error);
      else showGenericError(getDefaultApiError(error));
    }
  };

  /** Places the order, once. `close` takes the sheet away. */
  private placeOrderRequest = (close: () => void): Promise<void> =>
    this.run(() =>
      this.place(close).catch((error) => {
        close();
        throw error;
      }),
    );

  private async place(close: () => void): Promise<void> {
    const { checkout, payment } = this;
    // Something else may have changed the basket while the customer looked at the sheet.
    await checkout.whenStill();
    if (!this.isAsShown()) return close();
    const { visit, state } = checkout;
    const { data, restaurantData } = state;
    const isCompletedLater = data?.paymentRequireCompletion === true;
    if (isCompletedLater) {
      close();
      this.wait();
    } else checkout.set({ requestState: RequestState.LOADING });
    AnalyticsZAT.track("place_order_click", {
      ...mapTrackingContext(visit.context, visit.sourceIsHomeScreen),
      isFarAway: checkout.isFarAwayVisible,
      fav: restaurantData.restaurant.isFavorite,
      ...(data?.scheduleAt && { schd: true }),
    });

    let sent: SendingEnd<FoodAnswer<FoodPlacedOrder> | null>;
    try {
      sent = await sendOrder({
        owner: this.owner,
        send: () => FoodCheckoutService.placeOrder(visit.sessionCode, data?.orderPaymentAmount),
        numberOf: (answer) => answer?.data?.orderNr,
        isNamedByCheckout: true,
      });
    } catch (error) {
      close();
      checkout.presentErrorScreen(error, requestErrorType.PLACE_ORDER_FAILED);
      return;
    }
    void storeLastUsedPayment({
      paymentMethod: payment?.paymentMethodCode,
      paymentCardID: payment?.idCustomerToken,
    });
    if (sent.end === "lost") {
      close();
      return this.seek(sent.order);
    }
    this.order = withoutNulls(sent.answer?.data) ?? {};
    if (!isCompletedLater) return this.onCheckoutStatusConfirmed(close);
    await this.settle();
  }

  /** Pays an order that has to be paid first, and waits until the restaurant has it. */
  private settle(): Promise<void> {
    const type = mapPaymentMethodToFoodPaymentMethodCode(this.payment?.paymentMethodCode);
    return type === FoodPaymentMethodType.PREPAID
      ? this.getPaymentClientSecret()
      : this.handleCheckoutStatus();
  }

  /** Goes on with an order of which this checkout knows only the number. Its payment is not sent off again. */
  private async resume(orderNr: string): Promise<void> {
    this.order = { orderNr };
    this.payment = undefined;
    this.wait();
    const isKnown = (order: FoodPlacedOrder) => order.orderStatusCode !== undefined;
    if (!(await this.awaitOrder(isKnown, requestErrorType.GET_ORDER_FAILED))) return;
    const isOpen = groupOfOrder(this.order.orderStatusCode) === "placing";
    await (isOpen && this.order.paymentClientSecret
      ? this.completePaymentIntent()
      : this.handleCheckoutStatus());
  }

  /** Asks the server what became of an order whose answer was lost. */
  private async seek(order: UnsettledOrder): Promise<void> {
    const { checkout, owner } = this;
    checkout.set({ screenState: ScreenState.RESOLUTION, inPaymentFlow: false });
    const result = await findOrder({
      owner,
      order,
      isWanted: () => checkout.mounted,
      askCheckout: async () => {
        const { data } = await FoodCheckoutService.getCheckoutSession(checkout.visit.sessionCode);
        return { canOrder: present(data.data.items).length > 0, orderNumber: data.data.orderNr };
      },
    });
    if (!checkout.mounted) return;
    if (result.end === "found") {
      if (!this.payment) return this.resume(result.orderNumber);
      this.order = { orderNr: result.orderNumber };
      this.wait();
      await this.settle();
    } else if (result.end === "open") {
      const unknown = { response: { data: { error: I18n.t("lost_order_open") } } };
      checkout.presentErrorScreen(unknown, requestErrorType.GET_CHECKOUT_FAILED);
    } else {
      Alert.alert(I18n.t("lost_order_none_title"), I18n.t("lost_order_none"));
      await checkout.getCheckoutSessionRequest().catch(() => undefined);
    }
  }

  /** Asks for the order until it is as wished. Says no where that failed or the customer has left. */
  private async awaitOrder(
    isReady: (order: FoodPlacedOrder) => boolean,
    failureType: RequestErrorType,
  ): Promise<boolean> {
    const { checkout } = this;
    for (let waited = 0; !isReady(this.order); waited += PACE) {
      if (waited >= PATIENCE) {
        if (!(await isAskedAgain())) return this.leave();
        waited = 0;
      }
      if (waited > 0 || this.order.orderStatusCode) {
        await new Promise<void>((resolve) => setTimeout(resolve, PACE));
      }
      if (!checkout.mounted) return false;
      try {
        const { data } = await FoodCheckoutService.getOrder(this.order.orderNr ?? "");
        this.order = { ...this.order, ...withoutNulls(data?.data) };
      } catch (error) {
        checkout.presentErrorScreen(error, failureType);
        return false;
      }
    }
    return true;
  }

  /** The order shows at home as soon as it is there. */
  private leave(): false {
    this.checkout.set({ inPaymentFlow: false });
    void this.checkout.navigator.popToRoot();
    return false;
  }

  /** The payment can be made once the order names its secret. */
  private async getPaymentClientSecret(): Promise<void> {
    const isReady = ({ paymentClientSecret, orderStatusCode }: FoodPlacedOrder) =>
      Boolean(paymentClientSecret) || groupOfOrder(orderStatusCode) !== "placing";
    if (await this.awaitOrder(isReady, requestErrorType.GET_PAYMENT_CLIENT_SECRET_FAILED)) {
      await (this.order.paymentClientSecret ? this.completePaymentIntent() : this.handleCheckoutStatus());
    }
  }

  private async completePaymentIntent(): Promise<void> {
    const { checkout, order, payment } = this;
    this.payment = undefined;
    const result = await payIntent(checkout, order.paymentClientSecret ?? "", payment);
    switch (result.end) {
      case "paid":
        return this.handleCheckoutStatus();
      case "left":
        // Whoever has left the checkout too finds the payment as it was when they come back.
        return checkout.mounted ? this.reset() : undefined;
      case "unknown":
        return void this.leave();
      case "refused":
        if (result.type === requestErrorType.COMPLETE_PAYMENT_INTENT_FAILED) this.payment = payment;
        checkout.presentErrorScreen(result.error, result.type);
    }
  }

  /** Pays after a refusal, unless that was for a payment that the bank had got already. */
  private async payAgain(): Promise<void> {
    this.wait();
    this.order = { orderNr: this.order.orderNr };
    const isKnown = ({ orderStatusCode }: FoodPlacedOrder) => orderStatusCode !== undefined;
    if (!(await this.awaitOrder(isKnown, requestErrorType.COMPLETE_PAYMENT_INTENT_FAILED))) return;
    const isOpen = groupOfOrder(this.order.orderStatusCode) === "placing";
    await (isOpen ? this.getPaymentClientSecret() : this.handleCheckoutStatus());
  }

  /** Waits until the order is placed, or isn't. */
  private async handleCheckoutStatus(): Promise<void> {
    const isDecided = ({ orderStatusCode }: FoodPlacedOrder) => groupOfOrder(orderStatusCode) !== "placing";
    if (!(await this.awaitOrder(isDecided, requestErrorType.GET_ORDER_FAILED))) return;
    if (groupOfOrder(this.order.orderStatusCode) === "placed") return this.onCheckoutStatusConfirmed();
    const canceled = { response: { data: { error: I18n.t("food_order_canceled") } } };
    this.checkout.presentErrorScreen(canceled, requestErrorType.PLACE_ORDER_FAILED);
  }

  private async onCheckoutStatusConfirmed(close?: () => void): Promise<void> {
    const { checkout, order } = this;
    const { orderNr = "", orderTotal } = order;
    // Once it is settled, who comes back to its basket finds the same order again.
    const isNew = (await unsettledOrder.read(this.owner)) !== undefined;
    await unsettledOrder.forget(this.owner);
    if (isNew) {
      FoodAnalytics.trackTransaction({
        transactionId: orderNr,
        transactionTotal: orderTotal,
        transactionCurrency: appStore.getState()?.settings.country.currencyCode,
        campaignId: checkout.visit.campaignId,
      });
    }
    EventEmitter.catalogReload();
    const prefetchedData = await FoodOrderTrackingService.getOrderTracking(orderNr).then(
      ({ data }) => data?.data,
      () => undefined,
    );
    close?.();
    checkout.set({ inPaymentFlow: false });
    if (!checkout.mounted) return;
    await checkout.navigator.push({
      screen: "zarn.FoodOrderTrackingScreen",
      passProps: { backMode: "POP_TO_ROOT", orderNr, prefetchedData },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  }

  /** Makes the basket ready for another try, unless its order is on its way after all. */
  private async reset(): Promise<void> {
    const { checkout } = this;
    const failureType = requestErrorType.SESSION_RESET_FAILED;
    try {
      await checkout.getPaymentsConfig(failureType);
      await checkout.request({
        service: () => FoodCheckoutService.resetCheckoutSession(checkout.visit.sessionCode),
        useScreenLoader: true,
      });
      checkout.set({ inPaymentFlow: false });
      await unsettledOrder.forget(this.owner);
    } catch (error) {
      const orderNr = refusalOf(error).error?.order_nr;
      if (typeof orderNr === "string") await this.resume(orderNr);
      else checkout.presentErrorScreen(error, failureType);
    }
  }

  /** Does the step that failed once more, or what gets the customer past it. */
  private retry(): Promise<void> {
    switch (this.checkout.state.requestErrorType) {
      case "GET_ORDER_FAILED":
        this.wait();
        // An order that was only found again may still wait for its payment.
        return this.payment ? this.handleCheckoutStatus() : this.resume(this.order.orderNr ?? "");
      case "GET_PAYMENT_CLIENT_SECRET_FAILED":
        this.wait();
        return this.getPaymentClientSecret();
      case "COMPLETE_PAYMENT_INTENT_FAILED":
        return this.payAgain();
      case "SESSION_RESET_FAILED":
      case "PLACE_ORDER_FAILED":
      case "PAYMENT_INTENT_PAYMENT_FAILED":
      case "PAYMENT_INTENT_UNKNOWN_STATE":
        return this.reset();
      default:
        return this.open();
    }
  }

  /** The error view's button. */
  buttonAction = (): void => {
    const { state, navigator } = this.checkout;
    if (refusalOf(state.error).type === FoodCheckoutSessionError.SESSION_RESET_NOT_ALLOWED) {
      void navigator.popToRoot();
    } else if (hasExpired(state.error)) void navigator.pop();
    else void this.run(() => this.retry());
  };
}
