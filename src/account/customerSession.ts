import { all, call, put, type SagaReturnType, select } from "redux-saga/effects";
import { AddressActions } from "../address/AddressActions";
import { AddressService } from "../address/AddressService";
import { getFormattedAddresses } from "../address/getFormattedAddresses";
import type { Keep } from "../api/takeNewest";
import { CartActions } from "../cart/CartActions";
import { CatalogService } from "../catalog/CatalogService";
import { CheckoutActions } from "../checkout/CheckoutActions";
import { EventEmitter } from "../links/EventEmitter";
import { Marketplace } from "../marketplace/Marketplace";
import { VIPService } from "../membership/VIPService";
import { PaymentCardActions } from "../payment/PaymentCardActions";
import type { AppState } from "../store/AppState";
import { WishlistActions } from "../wishlist/WishlistActions";
import { WishlistService } from "../wishlist/WishlistService";
import { CustomerActions } from "./CustomerActions";
import type { MembershipBanners } from "./CustomerLoyalty";
import { InitUtil } from "./InitUtil";

const touchpoints = "search,checkout,account,cart,cartOverlay,misc";

const showsTouchpoints = ({ settings }: AppState) => settings.abTests.zarn_pass?.config?.enabled ?? true;

/** The membership with what it shows in the app; never one without the other. */
export function* loadLoyalty(keep: Keep = put) {
  const { data }: SagaReturnType<typeof VIPService.getCustomerMembership> = yield call(
    VIPService.getCustomerMembership,
  );
  const isOn: boolean = yield select(showsTouchpoints);
  const shown: { data?: MembershipBanners | null } | undefined = isOn
    ? yield call(() => VIPService.getVIPTouchpoints<MembershipBanners>(touchpoints))
    : undefined;
  yield keep(CustomerActions.getCustomerLoyaltySuccess({ data: data ?? {}, banners: shown?.data ?? {} }));
}

export function* loadAccountBanners(keep: Keep = put) {
  const { data }: SagaReturnType<typeof CatalogService.getAccountBanners> = yield call(
    CatalogService.getAccountBanners,
  );
  yield keep(CustomerActions.getAccountBannersSuccess({ data }));
}

/** Where the customer's goods go, and with it what is sold and at what price. */
function* loadAddresses() {
  const answer: SagaReturnType<typeof AddressService.getAddresses> = yield call(AddressService.getAddresses);
  yield put(AddressActions.getAddressesSuccess(getFormattedAddresses(answer), answer.data.giftEnabled));
  if (Marketplace.isInstant()) {
    EventEmitter.catalogReload();
    EventEmitter.fullCartReload();
  } else {
    InitUtil.triggerCartAndCatalogReload();
  }
}

function* loadWishlists() {
  if (!Marketplace.has("wishlist")) return;
  const { data }: SagaReturnType<typeof WishlistService.getUserWishlists> = yield call(
    WishlistService.getUserWishlists,
  );
  yield put(WishlistActions.getWishlistSuccess(data));
}

/** What the customer sees is better without this step than not at all. */
function* optional(step: () => Generator) {
  try {
    yield call(step);
  } catch {
    // Its screen loads it again.
  }
}

/** The customer's things, or some of them; returns when all are there. */
export const loadTogether = (...steps: readonly (() => Generator)[]) =>
  all(steps.map((step) => call(optional, step)));

export const belongings = [loadAddresses, loadWishlists];
export const accountBlocks = [() => loadLoyalty(), () => loadAccountBanners()];

/** Leaves nothing of a customer in the store, and shows what a guest has in the cart. */
export function* clearBelongings() {
  for (const slice of [AddressActions, CartActions, CheckoutActions, PaymentCardActions, WishlistActions]) {
    yield put(slice.clear());
  }
  yield put(CartActions.getCartData());
}
