import type { AddressData } from "../../../src/address/AddressData";
import { getSelectedAddress } from "../../../src/address/getSelectedAddress";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../src/api/showGenericError";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { getSelectedAddressCode } from "../../../src/marketplace/requestContext";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { appStore } from "../../../src/store/appStore";
import { ScreenModel } from "../../../src/store/ScreenModel";
import { RequestState, ScreenState } from "../../../src/store/states";
import { inTurn } from "../../../src/utils/inTurn";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import type { OutletSource } from "../FoodAnalytics";
import type { FoodAnswer } from "../FoodApi";
import { FoodCartWarningMessageUtil } from "../FoodCartWarningMessageUtil";
import type { FoodCheckoutSessionData } from "../FoodCheckoutSessionData";
import type { FoodRestaurantMappedData } from "../FoodRestaurantData";
import { FoodCheckoutService } from "../FoodServices";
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
  /** The device is far from where the food goes. */
  isFarAwayVisible = false;
  private readonly inTurn = inTurn();
  private waiting = 0;

  constructor(
    readonly navigator: ScreenNavigator,
    readonly visit: FoodCheckoutVisit,
  ) {
    super(firstState(visit.restaurantData));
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
      const { data: body } = await this.inTurn(service);
      if (!body?.data) throw new Error("A basket without an answer");
      const session = withoutNulls(body.data);
      this.waiting -= 1;
      this.takeSession(session);
      this.set({ screenState: ScreenState.SUCCESS, error: undefined, requestErrorType: undefined });
      return session;
    } catch (error) {
      this.waiting -= 1;
      this.set({ requestState: this.waiting > 0 ? RequestState.LOADING : RequestState.ERROR });
      if (useScreenError) this.presentErrorScreen(error, failureType);
      throw error;
    }
  }

  /** What the basket is now. One that has become an order is no basket any more. */
  takeSession = (session: FoodCheckoutSessionData): void => {
    this.set({
      requestState: this.waiting > 0 ? RequestState.LOADING : RequestState.SUCCESS,
      data: session,
      selectedPaymentMethod: selectMethod(this.state.selectedPaymentMethod, session),
    });
    if (session.orderNr) return;
    this.visit.onUpdateSessionSuccess?.(session);
    const warning = session.generated?.checkoutWarningPopup;
    void FoodCartWarningMessageUtil.present(
      this.navigator,
      warning,
      () => {
        this.set({ isOverlayVisible: true });
        if (warning?.reloadOutletDetails) EventEmitter.restaurantReload();
      },
      () => this.set({ isOverlayVisible: false }),
    );
  };

  presentErrorScreen(error: unknown, type?: RequestErrorType): void {
    this.set({
      screenState: ScreenState.ERROR,
      requestState: RequestState.ERROR,
      error,
      requestErrorType: type,
      inPaymentFlow: false,
      codeRequest: undefined,
    });
  }

  /** Where the food goes: what was confirmed here, else what is selected in the app. */
  getSelectedAddress(): AddressData {
    const addresses = appStore.getState()?.address.addresses;
    return this.state.address ?? getSelectedAddress(addresses, getSelectedAddressCode());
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
    if (this.state.requestState === RequestState.LOADING || !this.state.data) return;
    const service = () => FoodCheckoutService.getCheckoutSession(this.visit.sessionCode);
    this.request({ service }).catch(() => undefined);
  };

  /** A change of the basket: where it fails, the page stays and the customer is told why. */
  async change(service: SessionRequest["service"]): Promise<FoodCheckoutSessionData> {
    try {
      return await this.request({ service });
    } catch (error) {
      showGenericError(getDefaultApiError(error));
      throw error;
    }
  }
}
