import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { isRefusal } from "../../../src/api/isRefusal";
import { showGenericError } from "../../../src/api/showGenericError";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { openPayment } from "../../../src/marketplace/openPayment";
import { hasAddressCode } from "../../../src/marketplace/requestContext";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { ScreenModel } from "../../../src/store/ScreenModel";
import { ScreenState } from "../../../src/store/states";
import { inTurn } from "../../../src/utils/inTurn";
import { present } from "../../../src/utils/present";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { hasExpired } from "../basketFailures";
import type { BasketOrigin } from "../createBasket";
import type { OutletSource } from "../FoodAnalytics";
import { FoodCartWarningMessageUtil } from "../FoodCartWarningMessageUtil";
import type { FoodCheckoutSessionData, FoodDeliveryType } from "../FoodCheckoutSessionData";
import type { FoodRestaurantData, FoodRestaurantMappedData } from "../FoodRestaurantData";
import { FoodCheckoutService, FoodService } from "../FoodServices";
import { findBasket } from "./findBasket";
import { firstState, type RestaurantState, readRestaurant } from "./RestaurantState";
import { getPlace, sessionCodeOf } from "./sessionCode";

export interface RestaurantVisit extends OutletSource {
  outletCode: string;
}

export interface LoadOptions {
  /** Keeps the content in sight meanwhile. */
  isRefreshing?: boolean;
  onLoaded?: () => void;
  /** Absent: as before. */
  deliveryType?: FoodDeliveryType;
  /** The same; null for as soon as possible. */
  scheduleAt?: string | null;
}

/** Seen for longer than this, the page is what the customer came back to. */
const betweenStepsOfSignIn = 1500;

/** A restaurant with the customer's basket there, for as long as its page is open. */
export class RestaurantPage extends ScreenModel<RestaurantState> {
  /** While a guest signs in, the basket stays as it is until it is the customer's. */
  shouldSkipReload = false;
  /** Something has changed while another screen lay over the page. */
  shouldLoadOnAppear = false;
  /**
   * Whatever asks for the basket or changes it goes through here, so that each change is worked out from the answer
   * to the one before.
   */
  readonly inTurn = inTurn();
  private isReloadWaiting = false;
  private gateTimer: ReturnType<typeof setTimeout> | undefined;
  /** Counts the baskets that were taken: sheets bring theirs at any time. */
  baskets = 0;
  /** Warnings without an id of their own, which the phone can't remember. */
  private readonly namelessWarnings = new Set<string>();

  constructor(
    readonly navigator: ScreenNavigator,
    readonly visit: RestaurantVisit,
  ) {
    super(firstState);
  }

  getRestaurantMappedData(): FoodRestaurantMappedData {
    const { restaurant, menuItemsMap, menuModifiersMap } = this.state;
    return { restaurant, menuItemsMap, menuModifiersMap };
  }

  onUpdateRestaurantData(restaurant: FoodRestaurantData): void {
    this.set(readRestaurant(restaurant));
  }

  /** Takes the answer to a change. What has become an order is no basket any more. */
  onUpdateSession = (answer: FoodCheckoutSessionData): void => {
    if (answer.orderNr) return;
    const session = withoutNulls(answer);
    const { sessionCode: held } = this.state;
    const { checkoutSessionCode, guestCheckoutSessionCode } = session;
    // A guest's basket stays the one while the customer signs in.
    const isHeld = held === checkoutSessionCode || held === guestCheckoutSessionCode;
    this.baskets += 1;
    this.set({
      checkoutSessionData: session,
      sessionCode: sessionCodeOf(session) || (isHeld ? held : ""),
    });
    void this.offerWarning();
  };

  onSessionExpire = (): void => {
    this.baskets += 1;
    this.set({ checkoutSessionData: {}, sessionCode: "" });
  };

  /** Whether the basket is still a guest's. */
  hasGuestBasket(): boolean {
    const { sessionCode, checkoutSessionData } = this.state;
    return sessionCode !== "" && sessionCode !== checkoutSessionData.checkoutSessionCode;
  }

  /** Tells the customer why a change of the basket failed, and finds out what is in it now. */
  async onChangeFailed(failure: unknown): Promise<void> {
    showGenericError(getDefaultApiError(failure));
    const { sessionCode } = this.state;
    if (hasExpired(failure)) this.onSessionExpire();
    else if (sessionCode && !isRefusal(failure)) {
      // The change may have been made, and only its answer been lost.
      const answer = await FoodCheckoutService.getCheckoutSession(sessionCode).catch(() => undefined);
      if (answer?.data?.data) this.onUpdateSession(answer.data.data);
    }
  }

  /** Loads the restaurant again, unless a load that is still to come does so anyway. */
  reload = (): void => {
    if (this.shouldSkipReload || openPayment.isOpen()) this.shouldLoadOnAppear = true;
    else if (!this.isReloadWaiting) {
      this.isReloadWaiting = true;
      void this.getRestaurant({ isRefreshing: true });
    }
  };

  /** After a long absence. Under another screen the customer may be paying: that can wait. */
  reloadInSight = (): void => {
    if (this.shouldSkipReload || !this.navigator.screenIsCurrentlyVisible()) this.shouldLoadOnAppear = true;
    else void this.getRestaurant();
  };

  onAppear = (): void => {
    clearTimeout(this.gateTimer);
    if (!this.shouldSkipReload) this.catchUp();
    else {
      this.gateTimer = setTimeout(() => {
        if (!this.navigator.screenIsCurrentlyVisible()) return;
        this.shouldSkipReload = false;
        this.catchUp();
      }, betweenStepsOfSignIn);
    }
  };

  private catchUp(): void {
    if (this.shouldLoadOnAppear) this.reload();
  }

  close(): void {
    clearTimeout(this.gateTimer);
  }

  getRestaurant(options: LoadOptions = {}): Promise<void> {
    this.set({ screenState: options.isRefreshing ? ScreenState.REFRESHING : ScreenState.LOADING });
    return this.inTurn(() => this.load(options));
  }

  private async load({ deliveryType, scheduleAt, onLoaded }: LoadOptions): Promise<void> {
    this.isReloadWaiting = false;
    this.shouldLoadOnAppear = false;
    const { restaurant, sessionCode: held } = this.state;
    const { baskets } = this;
    try {
      const body = {
        outletCode: this.visit.outletCode,
        ...getPlace(),
        deliveryType: deliveryType ?? restaurant.deliveryType ?? "default",
        scheduleAt: scheduleAt === undefined ? restaurant.scheduleAt : scheduleAt,
      };
      const { data } = await (hasAddressCode()
        ? FoodService.getRestaurant(body)
        : FoodService.getRestaurantGuest(body));
      this.set({ ...readRestaurant(data.data), requestErrorType: undefined });
      // A sheet that has changed the basket meanwhile knows more of it.
      if (baskets === this.baskets) await findBasket(this, sessionCodeOf(data.data), held);
      this.set({ screenState: ScreenState.SUCCESS, message: "" });
    } catch (failure) {
      this.set({ screenState: ScreenState.ERROR, message: getDefaultApiError(failure) });
      return;
    }
    onLoaded?.();
    EventEmitter.restaurantReloaded(this.getRestaurantMappedData());
  }

  getBasketOrigin(): BasketOrigin {
    const { restaurant } = this.state;
    const { deliveryType, scheduleAt } = restaurant;
    return { restaurant, outletCode: this.visit.outletCode, deliveryType, scheduleAt };
  }

  countUnits(): number {
    return present(this.state.checkoutSessionData.items).reduce((sum, line) => sum + line.qty, 0);
  }

  private async offerWarning(): Promise<void> {
    const warning = this.state.checkoutSessionData.generated?.checkoutWarningPopup;
    if (!warning?.title || !this.navigator.screenIsCurrentlyVisible()) return;
    if (!warning.uniqueId) {
      if (this.namelessWarnings.has(warning.title)) return;
      this.namelessWarnings.add(warning.title);
    }
    await FoodCartWarningMessageUtil.present(this.navigator, warning, () => {
      if (warning.reloadOutletDetails) this.reload();
    });
  }
}
