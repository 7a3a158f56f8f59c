import { InitUtil } from "../../../src/account/InitUtil";
import type { AddressData } from "../../../src/address/AddressData";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { isRefusal } from "../../../src/api/isRefusal";
import { untilAnswered } from "../../../src/api/untilAnswered";
import type { ChangeEnd } from "../../../src/basket/Basket";
import { EventEmitter } from "../../../src/links/EventEmitter";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { ScreenModel } from "../../../src/store/ScreenModel";
import { ScreenState } from "../../../src/store/states";
import { amountOf } from "../../../src/utils/amountOf";
import { isSameData } from "../../../src/utils/isSameData";
import { toAmount } from "../../../src/utils/toAmount";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import type { HTSavedCard } from "../cards/HTSavedCard";
import type { HTProductData } from "../catalog/HTProductData";
import type { HTAnswer } from "../HTApi";
import { tellFailure } from "../tellFailure";
import {
  askForOwner,
  customerId,
  isCustomerHasAddress,
  isCustomerLoggedIn,
  loadAddresses,
} from "./basketOwner";
import { changeWith, chooseAddress } from "./chooseAddress";
import type { HTBasketData, HTCheckoutWarning, HTHomeActiveData, HTPlaceOrderData } from "./HTBasketData";
import { HTBasketService } from "./HTBasketService";
import { reOrder } from "./reOrder";
import { addressOf, basketAt, type Held, heldIn } from "./StoreBasket";

interface State {
  basket?: HTBasketData;
  homePage?: HTHomeActiveData;
  /** By store, product, session or operation. */
  isLoading: Readonly<Record<string, boolean>>;
  /** Whether it is known what is in the basket, and why it isn't. */
  screenState: ScreenState;
  message: string;
}

type Answer = Promise<{ data: HTAnswer<HTBasketData | null> }>;

const lineOf = (basket: HTBasketData | undefined, productCode: string): HTProductData | undefined =>
  basket?.products?.find((line) => line.productCode === productCode);

/** One screen's copy of the basket at a store. Whatever screens ask of one basket goes out one after another. */
export class HTBasket extends ScreenModel<State> {
  /** Settles when the server has first been asked. From then on the copy follows what others do to the basket. */
  private firstLoad?: Promise<void>;
  private isAnnouncing = false;
  private readonly running = new Map<string, Promise<unknown>>();
  /** By product. */
  private readonly refusals = new Map<string, number>();

  /** Screens that belong to no store have "". */
  constructor(
    private readonly storeCode: string,
    private readonly navigator?: ScreenNavigator,
  ) {
    super({ isLoading: {}, screenState: ScreenState.LOADING, message: "" });
  }

  follow = (): (() => void) => {
    const subscriptions = [
      EventEmitter.onHTCartChange((storeCode) => {
        if (storeCode !== this.storeCode || !this.firstLoad || this.isAnnouncing) return;
        this.set({ basket: basketAt(storeCode).latest });
      }),
      // Another customer, or another address.
      EventEmitter.onCatalogReload(() => {
        if (this.firstLoad) void this.fetchBasket();
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  };

  fetchHomeActive = async (isAnswerOnly = false): Promise<HTHomeActiveData | undefined> => {
    this.showOnly(this.storeCode, true);
    const { basket } = this.state;
    const owner = customerId();
    try {
      const { data } = await HTBasketService.fetchHomeActive();
      // Who has come since mustn't see it.
      if (owner !== undefined && owner !== customerId()) return undefined;
      const homePage = withoutNulls(data.data) ?? {};
      // It is asked for again and again: the same isn't drawn again.
      if (!isSameData(homePage, this.state.homePage)) this.set({ homePage });
      const isOvertaken = this.state.basket !== basket;
      if (this.storeCode || isAnswerOnly || isOvertaken) return homePage;
      const { storeCode, productCount } = homePage.cart ?? {};
      if (storeCode && amountOf(productCount)) void this.fetchBasket(storeCode);
      else this.set({ basket: undefined });
      return homePage;
    } catch {
      return undefined;
    } finally {
      this.showOnly(this.storeCode, false);
    }
  };

  clearHomePage = (): void => this.set({ homePage: undefined });

  fetchBasket = (storeCode = this.storeCode): Promise<void> => {
    if (!storeCode) return Promise.resolve();
    this.showOnly(this.storeCode, true);
    if (this.state.screenState === ScreenState.ERROR) this.set({ screenState: ScreenState.LOADING });
    const store = basketAt(storeCode);
    const load = store.inTurn(async () => {
      try {
        const held = await store.load();
        if (held) this.hold(held);
      } catch (failure) {
        // Without an answer nobody knows whether there is a basket.
        if (!isRefusal(failure)) this.firstLoad = undefined;
        if (!this.state.basket)
          this.set({ screenState: ScreenState.ERROR, message: getDefaultApiError(failure) });
        tellFailure(this.navigator, failure);
      }
      this.showOnly(this.storeCode, false);
    });
    this.firstLoad = load;
    return load;
  };

  /** Sets how many of a product there are to be. Where there is no basket yet, it begins with this product. */
  editItem = async (qty: number, productCode: string, action: string): Promise<HTBasketData | undefined> => {
    this.showOnly(productCode, true);
    const refusals = this.refusals.get(productCode);
    return basketAt(this.storeCode).inTurn(async () => {
      // What was counted from a quantity that the server refused is no longer wanted.
      const isWanted = refusals === this.refusals.get(productCode);
      this.showOnly(productCode, true);
      const basket = isWanted ? await this.edit(qty, productCode) : undefined;
      if (basket) {
        AnalyticsZAT.track(action === "inc" ? "addToCart_click" : "removeFromCart_click", {
          pc: productCode,
        });
      }
      this.announce();
      this.showOnly(productCode, false);
      return basket;
    });
  };

  /** One more. `maxQty` counts for as long as the product isn't in the basket. */
  incrementItemQty = (productCode: string, _qty?: number, maxQty?: number) =>
    this.step(productCode, 1, maxQty);

  decrementItemQty = (productCode: string) => this.step(productCode, -1);

  /** Says whether the basket goes there now. */
  editCartAddress = async (addressKey: string): Promise<boolean> =>
    (await this.withSession((sessionCode) => this.moveTo(addressKey, sessionCode))) ?? false;

  /** Has the basket take its address as it is after an edit. After a failure that is left to who orders. */
  followAddress = async (): Promise<void> => {
    await this.withSession(async (sessionCode) => {
      const { addressKey: known } = basketAt(this.storeCode);
      const { addressKey } = addressOf(this.state.basket) ?? {};
      if (known && addressKey && addressKey !== known) await this.moveTo(addressKey, sessionCode);
    });
    const { basket } = this.state;
    if (basket?.orderAddressCode && !addressOf(basket)) await loadAddresses();
  };

  /**
   * Has the basket take the address that is shown, where it may have another. Without one the customer chooses. Says
   * whether this press orders nothing; `onFailure` is called where that is because of a failure.
   */
  correctAddress = async (onFailure: () => void): Promise<boolean> => {
    const store = basketAt(this.storeCode);
    // What is still on its way may change both.
    await store.inTurn(async () => undefined);
    const { orderAddressCode: code } = this.state.basket ?? {};
    // Where the basket names none, it goes to the selected one: there has to be any.
    const isItsOwn = ({ addressCode }: AddressData) => !code || addressCode === code;
    const known = InitUtil.getAddresses();
    const book = known.some(isItsOwn) ? known : await loadAddresses();
    // The server knows better than an address book that didn't come.
    if (!book) return false;
    const address = book.find(isItsOwn);
    if (!address) {
      if (this.navigator?.screenIsCurrentlyVisible())
        chooseAddress(this.navigator, code, changeWith(this.editCartAddress));
      return true;
    }
    const { addressKey } = address;
    if (!code || !addressKey || addressKey === store.addressKey) return false;
    const isDone = await this.editCartAddress(addressKey);
    if (!isDone) onFailure();
    return !isDone;
  };

  /** Says whether the basket will be paid like this. */
  editPayment = async (
    _paymentMethod: unknown,
    card?: HTSavedCard,
    walletAmount?: number,
    paymentToken?: string,
  ): Promise<boolean> => {
    const { checkoutSessionCode = "" } = this.state.basket ?? {};
    this.show(checkoutSessionCode, true);
    const source = card
      ? { creditCardMask: card.cc_masked, paymentToken: String(card.id_token) }
      : paymentToken && { paymentToken };
    const isDone = await this.changeHeld((sessionCode) =>
      HTBasketService.editPayment({
        sessionCode,
        paymentMethodCode: "prepaid",
        ...source,
        ...(walletAmount && { walletAmount }),
      }),
    );
    this.show(checkoutSessionCode, false);
    return isDone;
  };

  editRiderTip = async (riderTip: number): Promise<void> => {
    await this.changeHeld((sessionCode) => HTBasketService.applyRiderTip({ sessionCode, riderTip }));
  };

  /** An empty code takes away the one that is there. */
  editCoupon = async (couponCode: string): Promise<void> => {
    this.showOnly("coupon", true);
    await this.withSession(async (sessionCode) => {
      let isOpen = true;
      try {
        await HTBasketService.applyCoupon({ sessionCode, couponCode });
      } catch (failure) {
        isOpen = !isRefusal(failure);
        tellFailure(this.navigator, failure);
      }
      if (isOpen) void this.fetchBasket().then(this.announce);
    });
    this.showOnly("coupon", false);
  };

  /** While an order is being placed, another press gets the same one. Where that fails, whoever orders hears why. */
  placeOrder = (): Promise<HTPlaceOrderData | undefined> =>
    this.once("place_order", () =>
      this.withSession(async (sessionCode) => {
        const total = toAmount(this.state.basket?.orderPaymentAmount);
        const { data } = await HTBasketService.placeOrder({ sessionCode, total });
        const placed = withoutNulls(data.data);
        if (placed?.order) {
          basketAt(this.storeCode).latest = undefined;
          this.announce();
        }
        return placed;
      }),
    );

  validateBasket = (): Promise<{ checkoutWarningPopup?: HTCheckoutWarning } | undefined> =>
    this.once("validate_session", () =>
      this.withSession(async (sessionCode) => {
        const { data } = await HTBasketService.validateCart({ sessionCode });
        return withoutNulls(data.data) ?? {};
      }),
    ).catch(this.tell);

  reOrder = (orderNr: string): Promise<HTBasketData | undefined> =>
    this.once("reorder", () => reOrder(orderNr)).catch(this.tell);

  /** Counts from the quantity last asked for, however quick the presses. */
  private async step(productCode: string, step: 1 | -1, maxQty?: number): Promise<HTBasketData | undefined> {
    if (isCustomerLoggedIn()) {
      await (this.firstLoad ?? this.fetchBasket());
      // Without knowing the basket this would begin another one.
      if (!this.firstLoad) return undefined;
    }
    const { wishes } = basketAt(this.storeCode);
    const line = lineOf(this.state.basket, productCode);
    const asked = (wishes.getState()[productCode]?.asked ?? line?.qty ?? 0) + step;
    const most = line?.maxQty || maxQty || Number.POSITIVE_INFINITY;
    // The limit may have sunk below what is held: then there is still a way down.
    if (asked < 0 || (step > 0 && asked > most)) return this.state.basket;
    return new Promise((resolve) => {
      const send = async (onEnd: () => void) => {
        const basket = await this.editItem(asked, productCode, step > 0 ? "inc" : "dec");
        onEnd();
        resolve(basket);
      };
      wishes.press(productCode, { asked, isAhead: true, send });
    });
  }

  private async edit(qty: number, productCode: string): Promise<HTBasketData | undefined> {
    if (!isCustomerLoggedIn() || !(await isCustomerHasAddress())) {
      // The server may have forgotten whose basket this was.
      if (!isCustomerLoggedIn() || !this.state.basket) askForOwner(this.navigator);
      return undefined;
    }
    const { storeCode } = this;
    if (!storeCode && !this.state.basket) return undefined;
    const end = await this.change(
      async (held) => {
        let sessionCode = held.basket?.checkoutSessionCode;
        if (!sessionCode) {
          const { data: created } = heldIn(await HTBasketService.create({ productCode, storeCode }));
          if (!created.basket) throw new Error("The answer holds no basket");
          this.hold(created);
          sessionCode = created.basket.checkoutSessionCode;
        }
        return HTBasketService.editCartProduct({ sessionCode, productCode, qty });
      },
      ({ basket }) => (lineOf(basket, productCode)?.qty ?? 0) === qty,
    );
    // Of an emptied basket a server may say that there is none.
    if (!end?.failure) return end?.answer && (end.answer.basket ?? { checkoutSessionCode: "", products: [] });
    if (isRefusal(end.failure)) {
      this.refusals.set(productCode, (this.refusals.get(productCode) ?? 0) + 1);
      // It may have been ordered meanwhile.
      await basketAt(storeCode)
        .load()
        .then((held) => held && this.hold(held))
        .catch(() => undefined);
    }
    return undefined;
  }

  /** Changes a basket that is there, and says whether that was done. */
  private async changeHeld(send: (sessionCode: string) => Answer): Promise<boolean> {
    return (await this.withSession((sessionCode) => this.changeNow(() => send(sessionCode)))) ?? false;
  }

  /** To be called in turn. */
  private async changeNow(send: () => Answer): Promise<boolean> {
    const end = await this.change(send);
    this.announce();
    return end !== undefined && !end.failure;
  }

  /** To be called in turn. */
  private async moveTo(addressKey: string, sessionCode: string): Promise<boolean> {
    this.showOnly(this.storeCode, true);
    const isDone = await this.changeNow(() =>
      untilAnswered(() => HTBasketService.editCartAddress({ sessionCode }, addressKey)),
    );
    basketAt(this.storeCode).addressKey = isDone ? addressKey : undefined;
    this.showOnly(this.storeCode, false);
    return isDone;
  }

  private withSession<Result>(work: (sessionCode: string) => Promise<Result>): Promise<Result | undefined> {
    return basketAt(this.storeCode).inTurn(async () => {
      const { checkoutSessionCode } = this.state.basket ?? {};
      return checkoutSessionCode ? work(checkoutSessionCode) : undefined;
    });
  }

  /** While it runs, whoever asks for the same gets the same. */
  private once<Result>(name: string, work: () => Promise<Result>): Promise<Result | undefined> {
    const run = async () => {
      this.show(name, true);
      try {
        return await work();
      } finally {
        this.running.delete(name);
        this.show(name, false);
      }
    };
    const running = (this.running.get(name) as Promise<Result | undefined> | undefined) ?? run();
    this.running.set(name, running);
    return running;
  }

  private tell = (failure: unknown): undefined => {
    tellFailure(this.navigator, failure);
  };

  /** To be called in turn. */
  private async change(
    send: (held: Held) => Answer,
    isMade?: (held: Held) => boolean,
  ): Promise<ChangeEnd<Held> | undefined> {
    const end = await basketAt(this.storeCode).change(
      async (held = this.state) => heldIn(await send(held)),
      isMade,
    );
    if (end?.answer) this.hold(end.answer);
    if (end?.failure) tellFailure(this.navigator, end.failure);
    return end;
  }

  private hold({ basket }: Held): void {
    const { storeCode = this.storeCode } = basket?.storeInfo ?? {};
    if (storeCode) basketAt(storeCode).latest = basket;
    this.set({ basket, screenState: ScreenState.SUCCESS });
  }

  /** Tells the other screens that the basket has changed. */
  private announce = (): void => {
    this.isAnnouncing = true;
    EventEmitter.htCartChange(this.storeCode);
    this.isAnnouncing = false;
  };

  private show(name: string, isLoading: boolean): void {
    this.set({ isLoading: { ...this.state.isLoading, [name]: isLoading } });
  }

  /** Whatever else was shown to be loading no longer is. */
  private showOnly(name: string, isLoading: boolean): void {
    this.set({ isLoading: { [name]: isLoading } });
  }
}
