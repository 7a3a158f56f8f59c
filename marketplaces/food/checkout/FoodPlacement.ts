import { Alert } from "react-native";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../src/api/showGenericError";
import { mapTrackingContext } from "../../../src/cms/foodTracking";
import { I18n } from "../../../src/i18n/I18n";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { openPayment } from "../../../src/marketplace/openPayment";
import type { OrderEnd, OrderKind, Pay, Visit } from "../../../src/ordering/OrderKind";
import { followOrder, forgetOrder, isUnsettled, placeOrder } from "../../../src/ordering/placeOrder";
import { tellOrderEnd } from "../../../src/ordering/tellOrderEnd";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { appStore } from "../../../src/store/appStore";
import { RequestState, ScreenState } from "../../../src/store/states";
import { toAmount } from "../../../src/utils/toAmount";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { hasExpired } from "../basketFailures";
import { FoodCartWarningMessageUtil } from "../FoodCartWarningMessageUtil";
import { FoodCheckoutOrderStatus, FoodCheckoutSessionError, FoodPaymentMethodType } from "../FoodConstants";
import { FoodCheckoutService, FoodOrderTrackingService } from "../FoodServices";
import { FoodAnalytics } from "../FoodUtils";
import type { FoodCheckout } from "./FoodCheckout";
import { type RequestErrorType, requestErrorType } from "./FoodCheckoutState";
import { type FoodOrder, foodOrders, orderNumberIn, readOrder } from "./foodOrders";
import { storeLastUsedPayment } from "./lastUsedPayment";
import { type FoodPayment, type IntentEnd, payIntent } from "./payIntent";
import { mapPaymentMethodToFoodPaymentMethodCode } from "./paymentCodes";
import { correctAddress } from "./sessionChanges";

const typeOf = (error: unknown) =>
  (error as { response?: { data?: { type?: string } | null } } | undefined)?.response?.data?.type;

/** Nobody pays for what never comes. */
const isOff = (status?: string) =>
  status === FoodCheckoutOrderStatus.canceled || status === FoodCheckoutOrderStatus.rejected;

/** Takes a checkout from the press on the button to the order that is followed. One press, one order. */
export class FoodPlacement {
  private orderNumber: string | undefined;
  /** It is off, and the customer has been told. */
  private cancelledOrder: string | undefined;
  /** How it is paid: what was chosen at the press. Nothing once the payment may have been sent off. */
  private payment: FoodPayment | undefined;
  /** How that went. */
  private paid: IntentEnd | undefined;
  /** What the customer was told to pay when they pressed. */
  private shownAmount: number | undefined;
  private isSheetOpen = false;
  private isRunning = false;
  /** Whoever sent it off has counted it. */
  private isCounted = false;
  /** How far the payment is of an order that is paid once it is placed. */
  private paying: "due" | "tried" | "done" | undefined;
  /** What that order said of itself before. */
  private unpaidStatus: string | undefined;

  constructor(readonly checkout: FoodCheckout) {}

  /** Some servers call an order placed before it is paid: a status that it had by then proves no payment. */
  private readonly orders: OrderKind<FoodOrder> = {
    ...foodOrders,
    // Who pays here knows how far that is.
    getStatus: async (orderNumber, place) => {
      if (!this.paying) return foodOrders.getStatus(orderNumber, place);
      const { data } = await readOrder(orderNumber);
      this.rememberUnpaid(data);
      return { data };
    },
    standingOf: (order, since) => {
      const { orderStatusCode: status, paymentClientSecret: clientSecret } = order;
      const standing = foodOrders.standingOf(order, since);
      if (!this.paying || isOff(status)) return standing;
      if (status !== this.unpaidStatus) return standing;
      if (this.paying === "done") return standing === "failed" ? "pending" : standing;
      return clientSecret ? { clientSecret } : "pending";
    },
  };

  private rememberUnpaid(order?: FoodOrder): void {
    if (this.paying === "due") this.unpaidStatus = order?.orderStatusCode;
  }

  private get visit(): Visit {
    const { checkout } = this;
    return {
      basket: checkout.visit.sessionCode,
      isHere: () => checkout.mounted,
      onLost: () => checkout.set({ screenState: ScreenState.RESOLUTION, inPaymentFlow: false }),
    };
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
      // The next work may be about another order.
      if (this.paying === "due") this.paying = "tried";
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
    this.payment = undefined;
    this.isCounted = !(await isUnsettled(foodOrders, this.visit.basket));
    if (session.orderNr || !this.isCounted) await this.follow(session.orderNr);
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
    if (correctAddress(this.checkout)) return;
    this.isSheetOpen = true;
    // From here on the customer is told that the order is being placed: a link waits until it is, or they cancel.
    const endPayment = openPayment.begin();
    const onDismiss = () => {
      this.isSheetOpen = false;
      endPayment();
    };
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
        onDismiss,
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
    // Whoever opens something else at the same time doesn't order, nor does who is shown no sheet.
    const isShown = opener.showOverlay(sheet).then(
      (answer) => answer !== false,
      () => false,
    );
    void isShown.then((isOpen) => {
      if (!isOpen) onDismiss();
    });
  };

  /** Whether the basket is still what the customer has agreed to. If not, they are told and decide anew. */
  private isAsShown(): boolean {
    const { data, selectedPaymentMethod } = this.checkout.state;
    const isSameAmount = toAmount(data?.orderPaymentAmount) === toAmount(this.shownAmount);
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
          const { title, uniqueId } = answer.data?.data?.generated?.checkoutWarningPopup ?? {};
          // Before it is shown, which makes it an old one. Without a title it never is.
          hasNewWarning = await FoodCartWarningMessageUtil.hasNewWarning(title && uniqueId);
          return answer;
        },
      });
      callback(!this.isAsShown() || hasNewWarning);
    } catch (error) {
      callback(true);
      if (!checkout.mounted) return;
      if (typeOf(error) === FoodCheckoutSessionError.LINKED_TO_ORDER) await this.load();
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

    this.isCounted = false;
    const type = mapPaymentMethodToFoodPaymentMethodCode(payment?.paymentMethodCode);
    const result = await placeOrder(this.orders, {
      ...this.visit,
      onLost: () => {
        close();
        this.visit.onLost?.();
      },
      send: async () => {
        this.paying = isCompletedLater && type === FoodPaymentMethodType.PREPAID ? "due" : undefined;
        const answer = await FoodCheckoutService.placeOrder(
          visit.sessionCode,
          toAmount(data?.orderPaymentAmount),
        );
        void storeLastUsedPayment({
          paymentMethod: payment?.paymentMethodCode,
          paymentCardID: payment?.idCustomerToken,
        });
        return answer;
      },
      numberOf: (answer) => answer?.data?.orderNr,
      orderOf: (answer) => {
        const order = withoutNulls(answer?.data);
        this.rememberUnpaid(order);
        return { ...order, isTaken: !isCompletedLater };
      },
      pay: type === FoodPaymentMethodType.PREPAID ? this.pay : undefined,
    });
    await this.conclude(result, close);
  }

  /** Goes on with an order that was placed before. Its payment is only sent off if it never was. */
  private async follow(orderNumber: string | undefined): Promise<void> {
    if (orderNumber) this.wait();
    await this.conclude(await followOrder(this.orders, { ...this.visit, orderNumber, pay: this.pay }));
  }

  private pay: Pay = async ({ clientSecret }) => {
    const { checkout, payment } = this;
    this.wait();
    this.payment = undefined;
    this.paying = "tried";
    const result = await payIntent(checkout, clientSecret, payment);
    this.paid = result;
    if (result.end === "paid") this.paying = "done";
    if (result.end !== "refused") return result;
    if (result.type === requestErrorType.COMPLETE_PAYMENT_INTENT_FAILED) this.payment = payment;
    return { end: "refused", message: result.type };
  };

  /** What came of the order, and of its payment. `close` takes away the sheet that lies over the checkout. */
  private async conclude(result: OrderEnd<FoodOrder> | undefined, close?: () => void): Promise<void> {
    const { checkout, paid } = this;
    this.paid = undefined;
    if (result?.end === "placed") return this.celebrate(result.orderNumber, result.order, close);
    close?.();
    if (!checkout.mounted) return;
    if (result && "orderNumber" in result) this.orderNumber = result.orderNumber;
    switch (result?.end) {
      case "declined":
        return checkout.presentErrorScreen(result.error, requestErrorType.PLACE_ORDER_FAILED);
      case "failed":
        this.cancelledOrder = result.orderNumber;
        return this.explain(result.message, requestErrorType.PLACE_ORDER_FAILED);
      case "refused":
      case "unclear":
        if (paid?.end === "refused") return checkout.presentErrorScreen(paid.error, paid.type);
        // From a checkout that was left.
        return this.explain(I18n.t("payment_refused"), requestErrorType.PAYMENT_INTENT_PAYMENT_FAILED);
      case "open":
        if (paid?.end === "left") return this.reset();
        if (paid?.end === "unknown") return this.leave();
        return this.explain(
          result.message,
          result.orderNumber ? requestErrorType.GET_ORDER_FAILED : requestErrorType.ORDER_LOST,
        );
      case "none":
      case "doubtful":
        tellOrderEnd(foodOrders, result);
    }
    await checkout.getCheckoutSessionRequest().catch(() => undefined);
  }

  private explain(error: string, type: RequestErrorType): void {
    this.checkout.presentErrorScreen({ response: { data: { error } } }, type);
  }

  /** The order shows at home as soon as it is there. */
  private leave(): void {
    this.checkout.set({ inPaymentFlow: false });
    void this.checkout.navigator.popToRoot();
  }

  private async celebrate(orderNr: string, { orderTotal }: FoodOrder, close?: () => void): Promise<void> {
    const { checkout } = this;
    if (!this.isCounted) {
      this.isCounted = true;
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
      this.paying = undefined;
      checkout.set({ inPaymentFlow: false });
      await forgetOrder(foodOrders, checkout.visit.sessionCode);
    } catch (error) {
      const orderNumber = orderNumberIn(error);
      if (orderNumber && orderNumber === this.cancelledOrder) this.backToRestaurant();
      else if (orderNumber) await this.follow(orderNumber);
      else checkout.presentErrorScreen(error, failureType);
    }
  }

  /** This basket can't be ordered any more. The restaurant's page still shows it, and begins another one. */
  private backToRestaurant(): void {
    EventEmitter.restaurantReload();
    this.checkout.set({ inPaymentFlow: false });
    void this.checkout.navigator.pop();
  }

  /** Does the step that failed once more, or what gets the customer past it. */
  private retry(): Promise<void> {
    switch (this.checkout.state.requestErrorType) {
      case "GET_ORDER_FAILED":
      case "COMPLETE_PAYMENT_INTENT_FAILED":
        return this.follow(this.orderNumber);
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
    if (typeOf(state.error) === FoodCheckoutSessionError.SESSION_RESET_NOT_ALLOWED) {
      void navigator.popToRoot();
    } else if (hasExpired(state.error)) void navigator.pop();
    else void this.run(() => this.retry());
  };
}
