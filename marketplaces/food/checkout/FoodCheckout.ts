import type { AddressData } from "../../../src/address/AddressData";
import { getSelectedAddress } from "../../../src/address/getSelectedAddress";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { isRefusal } from "../../../src/api/isRefusal";
import { showGenericError } from "../../../src/api/showGenericError";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { getSelectedAddressCode } from "../../../src/marketplace/requestContext";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { appStore } from "../../../src/store/appStore";
import { ScreenModel } from "../../../src/store/ScreenModel";
import { RequestState, ScreenState } from "../../../src/store/states";
import { inTurn } from "../../../src/utils/inTurn";
import { present } from "../../../src/utils/present";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { hasExpired } from "../basketFailures";
import type { OutletSource } from "../FoodAnalytics";
import type { FoodAnswer } from "../FoodApi";
import { FoodCartWarningMessageUtil } from "../FoodCartWarningMessageUtil";
import type { FoodCheckoutSessionData, FoodWarningData } from "../FoodCheckoutSessionData";
import type { FoodRestaurantMappedData } from "../FoodRestaurantData";
import { FoodCheckoutService } from "../FoodServices";
import { readBasket } from "../readBasket";
import {
  type FoodCheckoutState,
  firstState,
  type RequestErrorType,
  requestErrorType,
} from "./FoodCheckoutState";
import { selectMethod } from "./paymentCodes";

export interface FoodCheckoutVisit extends OutletSource {
  sessionCode: string;
  restaurantData: FoodRestaurantMappedData;
  onRecommendedItemPress?: (
    itemCode: string,
    onUpdate?: (session: FoodCheckoutSessionData) => void,
    change?: 1 | -1,
  ) => Promise<unknown>;
  /** Takes every new answer about the basket. */
  onUpdateSessionSuccess?: (session: FoodCheckoutSessionData) => void;
}

/** Without what the server left empty. Only a preference means something by it: it can't be chosen. */
const readSession = (answer: FoodCheckoutSessionData): FoodCheckoutSessionData => ({
  ...readBasket(answer),
  deliveryPreferences: present(answer.deliveryPreferences),
});

interface SessionRequest {
  /** Sends the request, once those before it have ended. */
  service: () => Promise<{ data?: FoodAnswer<FoodCheckoutSessionData> | null }>;
  failureType?: RequestErrorType;
  /** In place of the page, for loads. */
  useScreenLoader?: boolean;
  useScreenError?: boolean;
}

/** The checkout of one basket, for as long as its screen is open. */
export class FoodCheckout extends ScreenModel<FoodCheckoutState> {
  mounted = false;
  /** For what a press opens. */
  readonly opener: ScreenNavigator;
  /** The device is far from where the food goes. */
  isFarAwayVisible = false;
  /** The key of the address that the basket has. Nothing where only the server can tell. */
  knownAddressKey: string | undefined;
  /** That of the address that was refused last. Only who orders tries it again. */
  refusedAddressKey: string | undefined;
  /** Scrolls the page up by so much, where it is scrolled down. */
  scrollBackInPosition: (height: number) => void = () => undefined;
  /** Shows where the customer chooses how to pay. */
  showPayment: () => void = () => undefined;
  /** Shows what has come of a code: it may stand beneath the edge of the page. */
  showCoupon: () => void = () => undefined;
  private readonly inTurn = inTurn();
  private waiting = 0;

  constructor(
    readonly navigator: ScreenNavigator,
    readonly visit: FoodCheckoutVisit,
  ) {
    super(firstState(visit.restaurantData));
    this.opener = oneAtATime(navigator);
    this.knownAddressKey = this.getSelectedAddress().addressKey;
  }

  /** Every call that answers with the basket goes through here. Rejects where it fails. */
  async request(request: SessionRequest): Promise<FoodCheckoutSessionData> {
    const { service, failureType, useScreenLoader = false, useScreenError = false } = request;
    this.waiting += 1;
    this.set({
      requestState: RequestState.LOADING,
      ...(useScreenLoader && { screenState: ScreenState.LOADING }),
    });
    try {
      const { data: body } = await this.inTurn(service).finally(() => {
        this.waiting -= 1;
      });
      if (!body?.data) throw new Error("A basket without an answer");
      const session = this.takeSession(body.data);
      this.set({ screenState: ScreenState.SUCCESS, error: undefined, requestErrorType: undefined });
      return session;
    } catch (error) {
      this.set({ requestState: this.waiting > 0 ? RequestState.LOADING : RequestState.ERROR });
      if (useScreenError) this.presentErrorScreen(error, failureType);
      throw error;
    }
  }

  /** Once nothing is on its way any more that could change the basket. */
  whenStill = (): Promise<void> => this.inTurn(async () => undefined);

  /** What the basket is now. One that has become an order is no basket any more. */
  takeSession = (answer: FoodCheckoutSessionData): FoodCheckoutSessionData => {
    const session = readSession(answer);
    this.set({
      requestState: this.waiting > 0 ? RequestState.LOADING : RequestState.SUCCESS,
      data: session,
      selectedPaymentMethod: selectMethod(this.state.selectedPaymentMethod, session),
    });
    if (!session.orderNr) {
      this.visit.onUpdateSessionSuccess?.(session);
      this.warn(session.generated?.checkoutWarningPopup);
    }
    return session;
  };

  private warn(warning: FoodWarningData | undefined): void {
    if (!this.mounted) return;
    void FoodCartWarningMessageUtil.present(
      this.navigator,
      warning,
      () => {
        this.set({ isOverlayVisible: true });
        if (warning?.reloadOutletDetails) EventEmitter.restaurantReload();
      },
      () => this.set({ isOverlayVisible: false }),
    );
  }

  /** Other restaurants may be open in other tabs. */
  restaurantReloaded = (restaurantData: FoodRestaurantMappedData): void => {
    const { outletCode } = this.state.restaurantData.restaurant;
    if (restaurantData.restaurant.outletCode === outletCode) this.set({ restaurantData });
  };

  presentErrorScreen(error: unknown, type?: RequestErrorType): void {
    this.set({
      screenState: ScreenState.ERROR,
      requestState: RequestState.ERROR,
      error,
      requestErrorType: type,
      inPaymentFlow: false,
    });
    // The restaurant's page still shows the basket, and would lead here again.
    if (hasExpired(error)) EventEmitter.restaurantReload();
  }

  /** Where the food goes: what was confirmed here, else what is selected in the app. */
  getSelectedAddress(): AddressData {
    const addresses = appStore.getState()?.address.addresses;
    // It may have been edited since, or deleted.
    const { address } = this.state;
    const confirmed = address && addresses?.find(({ id }) => id === address.id);
    return confirmed ?? getSelectedAddress(addresses, getSelectedAddressCode());
  }

  async getPaymentsConfig(failureType: RequestErrorType): Promise<void> {
    this.set({ requestState: RequestState.LOADING, screenState: ScreenState.LOADING });
    try {
      const { data } = await FoodCheckoutService.getPaymentsConfig();
      this.set({ paymentConfig: withoutNulls(data) ?? {} });
    } catch (error) {
      this.presentErrorScreen(error, failureType);
      throw error;
    }
  }

  async getCheckoutSessionRequest(): Promise<FoodCheckoutSessionData> {
    await this.getPaymentsConfig(requestErrorType.GET_CHECKOUT_FAILED);
    return this.request({
      service: () => FoodCheckoutService.getCheckoutSession(this.visit.sessionCode),
      failureType: requestErrorType.GET_CHECKOUT_FAILED,
      useScreenLoader: true,
      useScreenError: true,
    });
  }

  /** Something outside has changed what the basket costs. */
  refresh = (): void => {
    const { requestState, screenState } = this.state;
    if (requestState === RequestState.LOADING || screenState !== ScreenState.SUCCESS) return;
    const service = () => FoodCheckoutService.getCheckoutSession(this.visit.sessionCode);
    this.request({ service }).catch(() => undefined);
  };

  /** A change of the basket: where it fails, the page stays and the customer is told why, here or by the caller. */
  async change(service: SessionRequest["service"], isToldHere = true): Promise<FoodCheckoutSessionData> {
    try {
      return await this.request({ service });
    } catch (error) {
      if (this.mounted) {
        if (hasExpired(error)) this.presentErrorScreen(error);
        else if (isToldHere) showGenericError(getDefaultApiError(error));
        // The change may have been made, and only its answer been lost.
        if (!isRefusal(error)) this.refresh();
      }
      throw error;
    }
  }
}
