/*
 * Carries out the wishlist's requests and brings their results into the store. Loads and changes
 * run side by side: a load goes through `takeNewest`, while changes wait in a queue and are made
 * one at a time. Each kind of change is described in `ways`, and `makeChange` works through that
 * description. If a change's answer has no lists they are loaded, and if the answer is lost the
 * loaded lists are compared with what was asked for, so that a change that did reach the server
 * isn't told as a failure.
 */
import type { AxiosResponse } from "axios";
import type { UnknownAction } from "redux";
import type { Channel } from "redux-saga";
import { actionChannel, all, call, flush, put, race, select, take } from "redux-saga/effects";
import { CustomerActionTypes } from "../account/CustomerActions";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { isRefusal } from "../api/isRefusal";
import { isSignInWanted } from "../api/isSignInWanted";
import { showGenericError } from "../api/showGenericError";
import { type Keep, takeNewest } from "../api/takeNewest";
import type { AppState } from "../store/AppState";
import { StoreActionTypes } from "../store/StoreActions";
import { isRecord } from "../utils/isRecord";
import { present } from "../utils/present";
import { accessOf, isPublic } from "./access";
import { WishlistActions as Actions, WishlistActionTypes as Types } from "./WishlistActions";
import {
  WishlistService as Service,
  type WishlistData,
  type WishlistEntry,
  type WishlistItemRef,
  type WishlistRequest,
} from "./WishlistService";

/**
 * Shared by plain loads, changes answered without lists and the check after a lost answer. It
 * throws on an unusable body, so its callers handle that like a failed request.
 */
function* loadLists() {
  const { data }: AxiosResponse<WishlistData> = yield call(Service.getUserWishlists);
  // A web page, such as that of a hotel's network, is no answer.
  if (!isRecord(data)) throw new Error("No wishlists");
  return data;
}

function* getWishlists({ onSuccess, onFailure }: ReturnType<typeof Actions.getWishlists>, keep: Keep) {
  let lists: WishlistData;
  try {
    // Only the request stands in the `try`, so an error thrown by `onSuccess` isn't taken for a
    // failed load.
    lists = yield call(loadLists);
  } catch (error) {
    yield keep(Actions.getWishlistFailure(getDefaultApiError(error)));
    onFailure?.();
    return;
  }
  // Going through `keep` rather than `put` lets an overtaken answer be dropped: a load sent before
  // an addition but answered after it would otherwise take the new item out again. `onSuccess` is
  // called even then.
  yield keep(Actions.getWishlistSuccess(lists));
  onSuccess?.(lists);
}

type Change = ReturnType<
  | typeof Actions.addItemToWishlist
  | typeof Actions.removeItemFromWishlist
  | typeof Actions.moveToWishlists
  | typeof Actions.createWishlist
  | typeof Actions.updateWishlist
  | typeof Actions.deleteWishlist
  | typeof Actions.emptyWishlist
>;

interface Way<Action> {
  send: (action: Action) => ReturnType<typeof Service.addWishlistItem>;
  succeed: (lists: WishlistData) => UnknownAction;
  /**
   * Left out for creating, updating and deleting, whose start doesn't alter the slice, so there is
   * nothing to set back.
   */
  fail?: () => UnknownAction;
  /** Whether the lists have the change, where its answer was lost. `former` are those from before it. */
  isMade: (action: Action, lists: readonly WishlistEntry[], former: readonly WishlistEntry[]) => boolean;
}

/** The codes of the lists that hold a product. */
const holders = (lists: readonly WishlistEntry[], { skuConfig }: WishlistItemRef) =>
  lists
    .filter(({ items }) => present(items).some((item) => item.skuConfig === skuConfig))
    .map(({ wishlistCode }) => wishlistCode);

/** The first list is the default one, whether or not that was asked for. */
const says = (list: WishlistEntry, { name, isDefault, accessLevel }: WishlistRequest) =>
  list.wishlistName === name &&
  (!isDefault || list.isDefault === true) &&
  accessOf(isPublic(list)) === accessLevel;

/**
 * The keys serve as action types too: `makeChanges` listens for them, and `wishlistSaga` adds
 * `_SUCCESS` to get the types of the successes. A new kind of change has to follow that naming.
 */
const ways: { readonly [Type in Change["type"]]: Way<Extract<Change, { type: Type }>> } = {
  WISHLIST_ADD_ITEM: {
    send: ({ data }) => Service.addWishlistItem(data),
    succeed: Actions.addItemToWishlistSuccess,
    fail: Actions.addItemToWishlistFailure,
    isMade: ({ data: { itemsList, wishlistCodes } }, lists) =>
      itemsList.every((item) => {
        const codes = holders(lists, item);
        // Without codes one list that holds the product is enough; with codes each of them must
        // hold it.
        return wishlistCodes ? wishlistCodes.every((code) => codes.includes(code)) : codes.length > 0;
      }),
  },
  WISHLIST_REMOVE_ITEM: {
    send: ({ data }) => Service.removeWishlistItem(data),
    succeed: Actions.removeItemFromWishlistSuccess,
    fail: Actions.removeItemFromWishlistFailure,
    // Without codes the product must be gone from all lists. For `a` and `b`, finding it still in
    // `b` means the removal wasn't made.
    isMade: ({ data: { itemsList, wishlistCodes } }, lists) =>
      !itemsList.some((item) => holders(lists, item).some((code) => wishlistCodes?.includes(code) ?? true)),
  },
  WISHLIST_MOVE: {
    send: ({ data }) => Service.moveWishlistItem(data),
    succeed: Actions.moveToWishlistsSuccess,
    fail: Actions.moveToWishlistsFailure,
    isMade: ({ data: { itemsList, destWishlistCodes: wanted, sourceWishlistCodes: left } }, lists) =>
      itemsList.every((item) => {
        const codes = holders(lists, item);
        return (
          wanted.every((code) => codes.includes(code)) &&
          left.every((code) => wanted.includes(code) || !codes.includes(code))
        );
      }),
  },
  WISHLIST_CREATE: {
    send: ({ wishlistData }) => Service.createWishlist(wishlistData),
    succeed: Actions.createWishlistSuccess,
    // A list that was there before doesn't count, or an older one of the same name would pass for
    // the new one.
    isMade: ({ wishlistData }, lists, former) => {
      const known = former.map(({ wishlistCode }) => wishlistCode);
      return lists.some((list) => !known.includes(list.wishlistCode) && says(list, wishlistData));
    },
  },
  WISHLIST_UPDATE: {
    send: ({ wishlistCode, wishlistData }) => Service.updateWishlist(wishlistCode, wishlistData),
    succeed: Actions.updateWishlistSuccess,
    isMade: ({ wishlistCode, wishlistData }, lists) =>
      lists.some((list) => list.wishlistCode === wishlistCode && says(list, wishlistData)),
  },
  WISHLIST_DELETE: {
    send: ({ wishlistCode }) => Service.deleteWishlist(wishlistCode),
    succeed: Actions.deleteWishlistSuccess,
    isMade: ({ wishlistCode }, lists) => !lists.some((list) => list.wishlistCode === wishlistCode),
  },
  WISHLIST_EMPTY: {
    send: ({ wishlistCode }) => Service.emptyWishlist(wishlistCode),
    succeed: Actions.emptyWishlistSuccess,
    fail: Actions.emptyWishlistFailure,
    // The list must still exist: one that is missing was not emptied.
    isMade: ({ wishlistCode }, lists) =>
      lists.some((list) => list.wishlistCode === wishlistCode && present(list.items).length === 0),
  },
};

/** All lists, if a change whose answer was lost has been made to them. */
function* findMade(action: Change, isMade: Way<Change>["isMade"]) {
  // Read before the load, for comparison with what the server has now.
  const former: AppState["wishlist"] = yield select(({ wishlist }: AppState) => wishlist);
  try {
    const lists: WishlistData = yield call(loadLists);
    return isMade(action, present(lists.wishlists), former.wishlistsData) ? lists : undefined;
  } catch {
    // A failed check proves nothing, so the change is then treated as not made.
    return undefined;
  }
}

function* makeChange(action: Change) {
  // The type system can't tie the looked-up entry to this action's own type, hence the cast; the
  // lookup by `action.type` is what makes them match.
  const { send, succeed, fail, isMade } = ways[action.type] as Way<Change>;
  let lists: WishlistData | undefined;
  let error: unknown;
  try {
    const { data }: AxiosResponse<WishlistData | undefined> = yield call(send, action);
    // A creation answered with just `{ wishlistCode }` ends up in `loadLists`. If that load fails,
    // the `catch` below looks once more.
    lists = data?.wishlists ? data : yield call(loadLists);
  } catch (failure) {
    error = failure;
    // After a refusal the server is known to have said no, so there is nothing to look up and
    // `lists` stays undefined.
    if (!isRefusal(failure)) lists = yield call(findMade, action, isMade);
  }
  if (!lists) {
    if (fail) yield put(fail());
    // The form of a new list lets them sign in. Who presses a heart is told nothing else.
    const isSilent = action.type === Types.WISHLIST_CREATE && isSignInWanted(error);
    if (!isSilent) showGenericError(getDefaultApiError(error));
    // Called even when no alert is shown, since the form depends on it to learn of the failure.
    action.onFailure?.();
    return;
  }
  yield put(succeed(lists));
  action.onSuccess?.(lists);
}

/** After these the lists belong to nobody, or to somebody else. */
const endings = [
  StoreActionTypes.STORE_RESET_ALL,
  CustomerActionTypes.CUSTOMER_SIGN_OUT_SUCCESS,
  Types.WISHLIST_CLEAR,
];

/** One after another: each answers with all lists, and the answer to an earlier one would undo a later one. */
function* makeChanges() {
  // The channel is opened before the loop and collects changes that are dispatched while another
  // is under way; a bare `take` would miss those.
  const waiting: Channel<Change> = yield actionChannel(Object.keys(ways));
  while (true) {
    const action: Change = yield take(waiting);
    // If an ending comes first, `makeChange` is cancelled and a late answer no longer reaches the
    // slice, though the server may still have made the change.
    const { end }: { end?: UnknownAction } = yield race({
      done: call(makeChange, action),
      end: take(endings),
    });
    if (!end) continue;
    // Empties the queue, so changes meant for the former customer are not sent for the next one.
    // Their callers, like that of the cancelled change, hear `onFailure` without an alert.
    const unsent: Change[] = yield flush(waiting);
    for (const { onFailure } of [action, ...unsent]) onFailure?.();
  }
}

export function* wishlistSaga() {
  // A finished change brings newer lists than a load sent before it, and a clear makes that load
  // pointless, so both are handed to `takeNewest`.
  const changed = Object.keys(ways).map((type) => `${type}_SUCCESS`);
  yield all([
    takeNewest(Types.WISHLIST_GET, getWishlists, [...changed, Types.WISHLIST_CLEAR]),
    call(makeChanges),
  ]);
}
