import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../src/api/showGenericError";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { openPayment } from "../../../src/marketplace/openPayment";
import { hasAddressCode } from "../../../src/marketplace/requestContext";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { ScreenModel } from "../../../src/store/ScreenModel";
import { ScreenState } from "../../../src/store/states";
import { inTurn } from "../../../src/utils/inTurn";
import { hasExpired } from "../basketFailures";
import { countUnits } from "../countUnits";
import type { BasketOrigin } from "../createBasket";
import type { OutletSource } from "../FoodAnalytics";
import { FoodCartWarningMessageUtil } from "../FoodCartWarningMessageUtil";
import type { FoodCheckoutSessionData, FoodDeliveryType } from "../FoodCheckoutSessionData";
import type { FoodRestaurantData, FoodRestaurantMappedData } from "../FoodRestaurantData";
import { FoodCheckoutService, FoodService } from "../FoodServices";
import { readBasket } from "../readBasket";
import { findBasket } from "./findBasket";
import { isWantedAlike } from "./isWantedAlike";
import { firstState, type RestaurantState, readRestaurant } from "./RestaurantState";
import { changedSessionCodeOf, getPlace, sessionCodeOf } from "./sessionCode";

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

/** Which page knows best what is in the basket of a restaurant, which may be open in two tabs. */
const lastToKnow = new Map<string, symbol>();

/** A restaurant with the customer's basket there, for as long as its page is open. */
export class RestaurantPage extends ScreenModel<RestaurantState> {
  /** While a guest signs in, the basket stays as it is until it is the customer's. */
  shouldSkipReload = false;
  /**
   * A guest's basket is being made the customer's, or couldn't be. The failure stays until the customer has tried again:
   * nothing loads the page by itself meanwhile.
   */
  isTakingOver = false;
  /** Something has changed while another screen lay over the page. */
  shouldLoadOnAppear = false;
  /**
   * Whatever asks for the basket or changes it goes through here, so that each change is worked out from the answer
   * to the one before.
   */
  readonly inTurn = inTurn();
  /** Opens what the customer taps on. */
  readonly opener: ScreenNavigator;
  isOpen = true;
  private readonly id = Symbol("page");
  private isReloadWaiting = false;
  /** What a load that failed was for: the next one makes up for it. */
  private missed: LoadOptions = {};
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
    this.opener = oneAtATime(navigator);
  }

  getRestaurantMappedData(): FoodRestaurantMappedData {
    const { restaurant, menuItemsMap, menuModifiersMap } = this.state;
    return { restaurant, menuItemsMap, menuModifiersMap };
  }

  onUpdateRestaurantData(restaurant: FoodRestaurantData): void {
    this.set(readRestaurant(restaurant));
  }

  /** Takes the answer to a change. What has become an order is no basket any more: the page looks for another. */
  onUpdateSession = (answer: FoodCheckoutSessionData): void => {
    if (answer.orderNr) {
      this.reload();
      return;
    }
    const session = readBasket(answer);
    this.takeBasket(session, changedSessionCodeOf(session));
    void this.offerWarning();
  };

  onSessionExpire = (): void => this.takeBasket({}, "");

  private takeBasket(checkoutSessionData: FoodCheckoutSessionData, sessionCode: string): void {
    this.baskets += 1;
    lastToKnow.set(this.visit.outletCode, this.id);
    this.set({ checkoutSessionData, sessionCode });
  }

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
    else if (sessionCode) {
      // The change may have been made and only its answer been lost, or the basket been ordered meanwhile.
      const answer = await FoodCheckoutService.getCheckoutSession(sessionCode).catch(() => undefined);
      if (answer?.data?.data) this.onUpdateSession(answer.data.data);
    }
  }

  /** Loads the restaurant again, unless a load that is still to come does so anyway. */
  reload = (): void => {
    if (openPayment.isOpen()) {
      this.shouldLoadOnAppear = true;
      // The checkout, which lies over the page, waits for what the restaurant asks now.
      openPayment.whenClosed(this.makeUp);
    } else if (this.shouldSkipReload || this.isTakingOver) this.shouldLoadOnAppear = true;
    else if (!this.isReloadWaiting) {
      this.isReloadWaiting = true;
      void this.getRestaurant({ isRefreshing: true });
    }
  };

  private makeUp = (): void => {
    if (this.isOpen && this.shouldLoadOnAppear) this.reload();
  };

  /** After a long absence. Under another screen the customer may be paying: that can wait. */
  reloadInSight = (): void => {
    if (this.shouldSkipReload || !this.navigator.screenIsCurrentlyVisible()) this.shouldLoadOnAppear = true;
    else {
      this.set({ visits: this.state.visits + 1 });
      void this.getRestaurant();
    }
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
    const { screenState } = this.state;
    const isOutdated =
      screenState === ScreenState.SUCCESS && lastToKnow.get(this.visit.outletCode) !== this.id;
    if (this.shouldLoadOnAppear || isOutdated) this.reload();
  }

  close(): void {
    this.isOpen = false;
    clearTimeout(this.gateTimer);
  }

  getRestaurant(options: LoadOptions = {}): Promise<void> {
    this.set({ screenState: options.isRefreshing ? ScreenState.REFRESHING : ScreenState.LOADING });
    return this.inTurn(() => this.load(options));
  }

  /** To be called in turn. The basket may be wanted in another way than the restaurant was asked for. */
  async load(options: LoadOptions, isForBasket = false): Promise<void> {
    this.isReloadWaiting = false;
    this.shouldLoadOnAppear = false;
    const wish = { ...this.missed, ...options };
    const { deliveryType, scheduleAt, onLoaded } = wish;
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
      this.isTakingOver = false;
      // A sheet that has changed the basket meanwhile knows more of it.
      if (baskets === this.baskets) await findBasket(this, sessionCodeOf(data.data), held);
      const { checkoutSessionData: basket } = this.state;
      if (!isForBasket && !isWantedAlike(basket, this.state.restaurant)) {
        const { deliveryType, scheduleAt = null } = basket;
        return this.load({ ...wish, deliveryType, scheduleAt }, true);
      }
      this.set({ screenState: ScreenState.SUCCESS, message: "" });
    } catch (failure) {
      this.missed = wish;
      this.set({ screenState: ScreenState.ERROR, message: getDefaultApiError(failure) });
      return;
    }
    this.missed = {};
    lastToKnow.set(this.visit.outletCode, this.id);
    if (!this.isOpen) return;
    onLoaded?.();
    EventEmitter.restaurantReloaded(this.getRestaurantMappedData());
  }

  getBasketOrigin(): BasketOrigin {
    const { restaurant } = this.state;
    const { deliveryType, scheduleAt } = restaurant;
    return { restaurant, outletCode: this.visit.outletCode, deliveryType, scheduleAt };
  }

  countUnits(): number {
    return countUnits(this.state.checkoutSessionData.items);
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
