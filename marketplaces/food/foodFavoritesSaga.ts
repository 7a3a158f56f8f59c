/*
 * Sends the customer's taps to the service and puts the resulting list into the store. The three
 * kinds of request share one keeper, which counts those under way and holds the latest answer
 * until the count is back at zero. A sign-out cancels what is under way and empties the keeper.
 */
import type { UnknownAction } from "redux";
import { all, call, cancelled, put, type SagaReturnType } from "redux-saga/effects";
import { CustomerActionTypes } from "../../src/account/CustomerActions";
import { takeUntil } from "../../src/api/takeUntil";
import { present } from "../../src/utils/present";
import {
  FoodFavoritesActions as Actions,
  type ChangedOutlets,
  type FavoriteCodes,
  FoodFavoritesActionTypes as Types,
} from "./FoodFavoritesActions";
import { FoodFavoritesService } from "./FoodFavoritesService";

type Answer = SagaReturnType<typeof FoodFavoritesService.getFavoritesCodes>;

/**
 * The service asks in the order of the taps, and each answer has the whole list. While a newer one is awaited, an
 * answer would show a heart as it was before the last tap: it is held back, in case the newer one fails.
 */
function createKeeper() {
  let awaited = 0;
  let held: UnknownAction | undefined;
  let changed: ChangedOutlets = {};
  return <Request extends UnknownAction>(
    type: Request["type"],
    ask: (request: Request) => Promise<Answer>,
    succeed: (codes: FavoriteCodes, changed: ChangedOutlets) => UnknownAction,
    changeOf?: (request: Request) => ChangedOutlets,
  ) =>
    takeUntil<Request>([CustomerActionTypes.CUSTOMER_SIGN_OUT_SUCCESS], type, function* (request) {
      awaited += 1;
      try {
        const { data }: Answer = yield call(ask, request);
        const codes = present(data.data.restaurantCodes);
        // Reached after an answer, so a refused tap is left out. Adding and then removing B leaves
        // { B: false }.
        changed = { ...changed, ...changeOf?.(request) };
        held = succeed(Object.fromEntries(codes.map((code) => [code, true])), changed);
      } catch (error) {
        if (typeof request.onFailure === "function") request.onFailure(error);
      } finally {
        // Counted down on failure and cancellation too: a request left in the count would hold
        // back all later answers.
        awaited -= 1;
        // In a cancelled saga the finally block is the last to run, so the put below isn't
        // reached.
        if (yield cancelled()) {
          held = undefined;
          changed = {};
        }
      }
      // With two taps under way the first answer leaves the count at 1 and stops here; the second
      // brings it to 0 and goes on. If the second fails, held is still the first answer.
      if (awaited > 0 || !held) return;
      const newest = held;
      held = undefined;
      changed = {};
      yield put(newest);
    });
}

export function* foodFavoritesSaga() {
  // With a keeper for each kind, an older list could be shown while a change of another kind is
  // still awaited.
  const serve = createKeeper();
  yield all([
    serve(
      Types.FOOD_FAVORITES_CODES_GET,
      FoodFavoritesService.getFavoritesCodes,
      Actions.getFavoritesCodesSuccess,
    ),
    serve<ReturnType<typeof Actions.addFavorite>>(
      Types.FOOD_FAVORITES_ADD,
      ({ outletCode }) => FoodFavoritesService.addFavorite(outletCode),
      Actions.addFavoriteSuccess,
      ({ outletCode }) => ({ [outletCode]: true }),
    ),
    serve<ReturnType<typeof Actions.removeFavorite>>(
      Types.FOOD_FAVORITES_REMOVE,
      ({ outletCode }) => FoodFavoritesService.removeFavorite(outletCode),
      Actions.removeFavoriteSuccess,
      ({ outletCode }) => ({ [outletCode]: false }),
    ),
  ]);
}
