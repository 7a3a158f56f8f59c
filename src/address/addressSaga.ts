/*
 * Carries address changes to the server and keeps the stored address book in step with its
 * answers. Requests go through `read`, which gives an Outcome instead of throwing, so each worker
 * branches on `body`. A successful change stores the book from the answer, then has whoami asked
 * for again. A change that failed is followed by reading the book anew, because the server may
 * have made it all the same. Changes that touch groceries also hold the basket until they are
 * through.
 */
import type { Task } from "redux-saga";
import { all, call, delay, fork, join, put, race, take } from "redux-saga/effects";
import { GroceryCartActions } from "../../marketplaces/daily/GroceryCartActions";
import { groceryBasket } from "../../marketplaces/daily/GroceryCartService";
import { GroceryUtils } from "../../marketplaces/daily/GroceryUtils";
import { CustomerActions } from "../account/CustomerActions";
import { InitUtil } from "../account/InitUtil";
import { Analytics } from "../analytics/Analytics";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { isRefusal } from "../api/isRefusal";
import { ResolutionControl } from "../api/ResolutionControl";
import { showGenericError } from "../api/showGenericError";
import { type Keep, takeNewest } from "../api/takeNewest";
import { ownerChanges, takeUntil } from "../api/takeUntil";
import { untilAnswered } from "../api/untilAnswered";
import { CheckoutRequestConfig } from "../checkout/CheckoutRequestConfig";
import { AddressTypes } from "../marketplace/AddressTypes";
import { Marketplace } from "../marketplace/Marketplace";
import { reloadWhoami } from "../marketplace/reloadWhoami";
import { WhoamiActions } from "../marketplace/whoami";
import { appStore } from "../store/appStore";
import { AddressActionLocation } from "../store/statuses";
import { present } from "../utils/present";
import { AddressActions, AddressActionTypes } from "./AddressActions";
import type { AddressData } from "./AddressData";
import {
  type AddressListResponse,
  type AddressRequest,
  AddressService,
  type GroceryAddressResponse,
} from "./AddressService";
import { getFormattedAddresses } from "./getFormattedAddresses";
import { getSelectedAddress } from "./getSelectedAddress";

/** Milliseconds between two questions about an address whose choice nobody has confirmed. */
const PACE = 3000;

/**
 * The action the named creator returns, so a worker's parameters follow the creator's signature.
 */
type Request<Name extends keyof typeof AddressActions> = ReturnType<(typeof AddressActions)[Name]>;

/**
 * Checking `body` is enough to tell the two apart: with it come the addresses, without it the
 * failure. The optional undefined fields let TypeScript narrow the union.
 */
type Outcome<Body = AddressListResponse> =
  | { body: Body; addresses: readonly AddressData[]; failure?: undefined }
  | { body?: undefined; failure: unknown };

/** Keeps the request's failure apart from those of what follows it: a saved address stays saved. */
async function read<Body extends AddressListResponse>(
  request: Promise<{ data: Body }>,
): Promise<Outcome<Body>> {
  try {
    const answer = await request;
    // Some networks answer with a page of their own.
    if (typeof answer.data !== "object" || !answer.data) throw new Error("No address book");
    // Formatting happens inside the try, so an answer whose list can't be formatted ends as a
    // failure too, not as an exception in the worker.
    return { body: answer.data, addresses: getFormattedAddresses(answer) };
  } catch (failure) {
    return { failure };
  }
}

/** Delivery times depend on the address there, and come with the settings of the next whoami answer. */
const needsNewSettings = () => Marketplace.shop.hasOrderSettings;

type BookAction = ReturnType<typeof AddressActions.createAddressSuccess>;

/** Requests name the selected address, and the next ones may go out before whoami has come again. */
function* store(book: Omit<BookAction, "type"> & { type: string }) {
  yield put(book);
  const selected = book.addresses.find(({ defaultShipping }) => defaultShipping);
  // A book without a default leaves whoami's selection as it was, while an empty book clears it.
  // So [] puts undefined as the selected address, and [{ id: 5 }] puts nothing.
  if (selected || book.addresses.length === 0) {
    yield put(WhoamiActions.setSelectedAddress(Marketplace.getSelectedMarketplace(), selected));
  }
}

const { ADDRESS_CREATE, ADDRESS_UPDATE, ADDRESS_DELETE, ADDRESS_SET_DEFAULT_ADDRESS } = AddressActionTypes;

/**
 * Asks for the book until it comes or is refused, with PACE between the questions. The cart and
 * catalog are reloaded only if the selected address turns out to be another one: with id 1 before
 * and id 2 in the answer they are, with id 1 in both they aren't.
 */
function* readBook() {
  // Has to be taken before `store` replaces the book, or the comparison below would be between the
  // new book and itself. With no book at all this is an empty address, whose id is undefined.
  const before = getSelectedAddress(appStore.getState()?.address.addresses);
  while (true) {
    const outcome: Outcome = yield call(read, AddressService.getAddresses());
    if (outcome.body) {
      // Changes the book alone: why the request failed still shows.
      yield* store(AddressActions.deleteAddressSuccess(outcome.addresses, outcome.body.giftEnabled));
      yield put(WhoamiActions.getWhoami());
      if (getSelectedAddress(outcome.addresses).id !== before.id) InitUtil.triggerCartAndCatalogReload();
      return;
    }
    // A refusal is an answer as well, so the questions end here and the stored book stays as it
    // is.
    if (isRefusal(outcome.failure)) return;
    yield delay(PACE);
  }
}

/**
 * A change that failed may have been made all the same, or was refused because the one before it had been. Orders go
 * where the server says: the customer is to see that address. The next change finds out by itself.
 */
function* findOut() {
  // The race cancels whichever side loses. A new change therefore ends the reading even in the
  // middle of a pause, and a late answer can't overwrite what that change stores.
  yield race([
    call(readBook),
    take([ADDRESS_CREATE, ADDRESS_UPDATE, ADDRESS_DELETE, ADDRESS_SET_DEFAULT_ADDRESS]),
  ]);
}

/** Some ten metres in the server's scale: servers round positions. */
const NEAR = 1000;

/**
 * Positions match when both axes differ by less than NEAR: 25080000 and 25080999 do, 25080000 and
 * 25081000 don't. An undefined coordinate becomes NaN, which is never less than NEAR, so such an
 * address matches nothing. Missing and empty texts count as equal.
 */
const isSame = (one: AddressData, other: AddressData) =>
  (["lat", "lng"] as const).every((axis) => Math.abs(Number(one[axis]) - Number(other[axis])) < NEAR) &&
  (["streetAddress", "firstName", "lastName", "recipientName"] as const).every(
    (part) => (one[part] || "") === (other[part] || ""),
  );

/** After a lost answer the book tells whether the address is there: sent again, it would be there twice. */
async function create(address: AddressRequest): Promise<Outcome> {
  const outcome = await read(AddressService.createAddress(address));
  // Only a request without an answer goes on to look into the book; a refusal is passed on as it
  // is.
  if (outcome.body || isRefusal(outcome.failure)) return outcome;
  const book = await read(AddressService.getAddresses());
  // When the book can't be read either, the first failure is the one reported.
  if (!book.body) return outcome;
  const known = appStore.getState()?.address.addresses ?? [];
  // Only addresses the store didn't have are candidates. With 1 and 2 in the store and 1, 2 and 3
  // in the book, just 3 is compared, so an older address at the same place isn't taken for the new
  // one.
  const added = book.addresses.filter(({ id }) => !known.some((one) => one.id === id));
  const created = added.find((one) => isSame(one, address));
  // The id is added as `idCreated`, so that `createAddress` can treat a found address like an
  // answered request.
  return created ? { ...book, body: { ...book.body, idCreated: created.id } } : outcome;
}

function* createAddress({ address, onSuccess }: Request<"createAddress">) {
  const outcome: Outcome = yield call(create, address);
  if (!outcome.body) {
    // Reported before `findOut`, which may go on for many rounds; the failure shouldn't wait for
    // it.
    yield put(AddressActions.createAddressFailure(getDefaultApiError(outcome.failure)));
    yield* findOut();
    return;
  }
  const { data, giftEnabled, idCreated } = outcome.body;
  yield* store(AddressActions.createAddressSuccess(outcome.addresses, giftEnabled));
  yield put(WhoamiActions.getWhoami());
  yield put(CustomerActions.getCustomerLoyalty());
  if (Marketplace.isDaily()) Analytics.track("add_address", { eventAction: "completed" });
  AnalyticsZAT.track("address_save", {
    type: address.type === AddressTypes.COLLECTION ? "locker" : "address",
  });
  onSuccess?.(present(data), idCreated);
}

function* updateAddress({ id, address, onSuccess }: Request<"updateAddress">) {
  const outcome: Outcome = yield call(
    read,
    untilAnswered(() => AddressService.updateAddress(id, address)),
  );
  if (!outcome.body) {
    yield put(AddressActions.updateAddressFailure(getDefaultApiError(outcome.failure)));
    yield* findOut();
    return;
  }
  const { selected, giftEnabled } = outcome.body;
  // Where the shop has order settings, a change to the selected address waits for whoami first, so
  // the new book isn't stored while the settings still belong to the old place.
  if (selected?.id === id && needsNewSettings()) yield* reloadWhoami();
  yield* store(AddressActions.updateAddressSuccess(outcome.addresses, giftEnabled));
  yield put(WhoamiActions.getWhoami());
  yield put(CustomerActions.getCustomerLoyalty());
  AnalyticsZAT.track("address_edit");
  onSuccess?.();
}

function* deleteAddress({ id, onDone }: Request<"deleteAddress">) {
  const outcome: Outcome = yield call(read, AddressService.deleteAddress(id));
  if (outcome.body) {
    yield* store(AddressActions.deleteAddressSuccess(outcome.addresses, outcome.body.giftEnabled));
    yield put(WhoamiActions.getWhoami());
    AnalyticsZAT.track("address_delete");
  } else {
    showGenericError(getDefaultApiError(outcome.failure));
  }
  // Runs after success and failure alike, and before `findOut`, so the caller isn't kept waiting
  // while the book is read.
  onDone?.();
  if (!outcome.body) yield* findOut();
}

function* getAddresses(
  { location, params, onSuccess, onFailure }: Request<"getAddresses">,
  keep: Keep,
): Generator<unknown, void, Outcome> {
  const isChoosing = location === AddressActionLocation.ADDRESS_SELECTION_SCREEN;
  // Only the selection screen sends the checkout session header; elsewhere the request goes
  // without it.
  const headers = isChoosing ? CheckoutRequestConfig.checkoutSessionHeader() : undefined;
  const outcome = yield call(read, AddressService.getAddresses({ headers, params }));
  if (!outcome.body) {
    yield keep(AddressActions.getAddressesFailure(getDefaultApiError(outcome.failure)));
    onFailure?.(outcome.failure);
    return;
  }
  // The result goes through `keep` rather than `put`, and not through `store`: a plain reading
  // leaves the selected address to the whoami request that follows.
  yield keep(AddressActions.getAddressesSuccess(outcome.addresses, outcome.body.giftEnabled));
  yield put(WhoamiActions.getWhoami());
  onSuccess?.(outcome.addresses);
}

function* setDefaultAddress({ id, onSuccess, onFailure }: Request<"setDefaultAddress">) {
  const outcome: Outcome = yield call(
    read,
    untilAnswered(() => AddressService.setDefaultAddress(id)),
  );
  if (!outcome.body) {
    yield put(AddressActions.setDefaultAddressFailure(getDefaultApiError(outcome.failure)));
    onFailure?.();
    yield* findOut();
    return;
  }
  yield* store(AddressActions.setDefaultAddressSuccess(outcome.addresses, outcome.body.giftEnabled));
  // Forked so that the loyalty request goes out without waiting for whoami.
  const whoami: Task = yield fork(reloadWhoami);
  yield put(CustomerActions.getCustomerLoyalty());
  // `onSuccess` waits for whoami only where the shop's settings depend on the address.
  if (needsNewSettings()) yield join(whoami);
  onSuccess?.();
}

/** Ends with where the groceries go, as the server has it, or with nothing where it can't be asked. */
function* readGroceryAddress(): Generator<unknown, AddressData | undefined, Outcome> {
  if (!Marketplace.isGrocery()) return undefined;
  const outcome = yield call(read, AddressService.getAddresses());
  // The marketplace is checked again because it may have changed while the request was out; the
  // answer is then dropped without being stored.
  if (!outcome.body || !Marketplace.isGrocery()) return undefined;
  yield* store(AddressActions.setDefaultAddressSuccess(outcome.addresses, outcome.body.giftEnabled));
  return getSelectedAddress(outcome.addresses);
}

/**
 * A lost answer is settled by reading the book. If the server already selects the requested
 * address, the change counts as made; otherwise the failure is shown and the cart is loaded anew
 * for the address the server has. A refusal shows the failure and stops there.
 */
function* setGroceryDefaultAddress(request: Request<"setGroceryDefaultAddress">) {
  const { requestBody, onResolutionContinue, navigator, onSuccess } = request;
  const outcome: Outcome<GroceryAddressResponse> = yield call(
    read,
    untilAnswered(() => AddressService.setGroceryDefaultAddress(requestBody, groceryBasket.next())),
  );
  if (!outcome.body) {
    const isLost = !isRefusal(outcome.failure);
    let selected = isLost ? yield* readGroceryAddress() : undefined;
    if (selected?.addressKey === requestBody.selected_address) {
      yield* reloadWhoami();
      onSuccess?.();
      return;
    }
    const message = getDefaultApiError(outcome.failure);
    if (!ResolutionControl.alert(navigator, outcome.failure)) showGenericError(message);
    yield put(AddressActions.setDefaultAddressFailure(message));
    if (!isLost) return;
    // Skipped if the book was read above. Even an empty book ends the loop, since its selected
    // address is an empty object and not undefined.
    while (!selected) {
      yield delay(PACE);
      selected = yield* readGroceryAddress();
    }
    yield put(GroceryCartActions.getCartData(true));
    return;
  }
  const cancelled = AddressActions.updateAddressFailure("");
  const { isResolution } = GroceryUtils.handleCartResolutionResponse({
    navigator,
    resolutionRes: outcome.body,
    onResolutionContinue,
    // Called from outside the saga, where nothing can be yielded, hence the direct dispatch.
    onResolutionCancel: () => appStore.dispatch(cancelled),
  });
  // With a resolution pending, the book isn't stored and `onSuccess` isn't called; the callbacks
  // given above take over.
  if (isResolution) return;
  yield* store(AddressActions.setDefaultAddressSuccess(outcome.addresses, outcome.body.giftEnabled));
  yield* reloadWhoami();
  onSuccess?.();
}

/** Until it is known where the groceries go, and what they cost there, nobody orders any. */
const holdingGroceries = <Action>(work: (request: Action) => Generator) =>
  function* (request: Action) {
    // Decided once at the start, so the same hold is released at the end even if the marketplace
    // has changed meanwhile.
    const letGo = Marketplace.isGrocery() ? groceryBasket.hold() : undefined;
    try {
      yield* work(request);
    } finally {
      // `finally` also runs when the saga is cancelled, so a run cut short by a newer choice or an
      // ending doesn't leave the basket held.
      letGo?.();
    }
  };

/** Only the last choice counts. */
function* changeGroceryAddress(request: Request<"setGroceryDefaultAddress">) {
  // The action that started this run has already passed, so `take` waits for the next one, which
  // cancels this run together with its pauses and repeated questions.
  yield race([
    call(setGroceryDefaultAddress, request),
    take(AddressActionTypes.ADDRESS_SET_GROCERY_DEFAULT_ADDRESS),
  ]);
}

const cleared = [AddressActionTypes.ADDRESS_CLEAR];
const endings = [...ownerChanges, ...cleared];

/**
 * The watchers run side by side. Of the changes, only `setDefaultAddress` works without holding
 * the groceries.
 */
export function* addressSaga() {
  yield all([
    takeNewest(AddressActionTypes.ADDRESSES_GET, getAddresses, cleared),
    takeUntil(endings, ADDRESS_CREATE, holdingGroceries(createAddress)),
    takeUntil(endings, ADDRESS_UPDATE, holdingGroceries(updateAddress)),
    takeUntil(endings, ADDRESS_DELETE, holdingGroceries(deleteAddress)),
    takeUntil(endings, ADDRESS_SET_DEFAULT_ADDRESS, setDefaultAddress),
    takeUntil(
      endings,
      AddressActionTypes.ADDRESS_SET_GROCERY_DEFAULT_ADDRESS,
      holdingGroceries(changeGroceryAddress),
    ),
  ]);
}
