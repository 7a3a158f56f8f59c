/*
 * Asks the server who the customer is and what is offered to them, and spreads the answer over the
 * store. A request may first add the phone's position, then loads and tidies the answer for the
 * selected marketplace, and drops it if a newer one has been taken in. If the selected marketplace
 * is offered, its data, pin and settings are stored and the caller is told; otherwise the app
 * moves to another marketplace or shows an error. The turn counter and the set of left
 * marketplaces are shared by all requests, so they outlive a single one.
 */
import { all, call, put, select, takeEvery } from "redux-saga/effects";
import { InstantConfigActions } from "../../marketplaces/instant/config/InstantConfigActions";
import { CustomerActions } from "../account/CustomerActions";
import { LocationProviderV2 } from "../address/LocationProviderV2";
import { MapUtil } from "../address/MapUtil";
import { Analytics } from "../analytics/Analytics";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { ExperienceUtil } from "../marketplace/ExperienceUtil";
import { Marketplace } from "../marketplace/Marketplace";
import { openPayment } from "../marketplace/openPayment";
import { afresh } from "../marketplace/RenderOptions";
import { SettingsService } from "../marketplace/SettingsService";
import { type GrocerySettings, SettingsActions } from "../marketplace/settings";
import type { Experience, WhoamiData } from "../marketplace/WhoamiData";
import { type WhoamiQuery, WhoamiService } from "../marketplace/WhoamiService";
import { WhoamiActions, WhoamiActionTypes } from "../marketplace/whoami";
import { SearchActions } from "../search/SearchActions";
import type { AppState } from "../store/AppState";
import { CustomerState } from "../store/states";
import { hasMembers } from "../utils/hasMembers";
import { present } from "../utils/present";

/**
 * The position is a bonus: whatever goes wrong, a timeout included, ends in an empty query, so it
 * can't fail the request.
 */
async function getNearbyQuery(): Promise<WhoamiQuery> {
  try {
    const { coords } = await LocationProviderV2.getCurrentPosition({
      accuracy: { android: "balanced", ios: "hundredMeters" },
      timeout: 1000,
    });
    // The server gets whole numbers, rounded down: a latitude of 25.12345678 goes out as
    // 251234567.
    return {
      experience: "food",
      select_nearby: 1,
      lat: Math.floor(coords.latitude * MapUtil.LOCATION_FACTOR),
      lng: Math.floor(coords.longitude * MapUtil.LOCATION_FACTOR),
    };
  } catch {
    return {};
  }
}

/** With settings, if only empty ones, and without an empty place. */
const cleanExperience = ({
  config,
  selectedAddress,
  selectedPin,
  ...experience
}: Experience): Experience => ({
  ...experience,
  config: config ?? {},
  ...(hasMembers(selectedAddress) && { selectedAddress }),
  ...(hasMembers(selectedPin) && { selectedPin }),
});

/** The answer is made for the selected marketplace. If the customer has moved on before it came, it is asked for anew. */
async function load(query: WhoamiQuery): Promise<WhoamiData> {
  // Must be read before the first await, since the customer can switch while the requests are
  // under way.
  const asked = Marketplace.getSelectedMarketplace();
  // If either request fails, the whole load does. A shop without order settings passes undefined
  // through, and the answer is then left as it is.
  const [{ data }, settings] = await Promise.all([
    WhoamiService.getWhoami(query),
    Marketplace.shop.hasOrderSettings ? SettingsService.getGrocerySettings() : undefined,
  ]);
  // The new round looks at the shop again, so the settings fit the new marketplace. The query,
  // with any position in it, is reused.
  if (asked !== Marketplace.getSelectedMarketplace()) return load(query);
  // An empty customer becomes undefined here, so that later checks can simply ask whether there is
  // one. Entries that are null are dropped before they are cleaned.
  const whoami = {
    ...data,
    customer: hasMembers(data.customer) ? data.customer : undefined,
    experiences: present(data.experiences).map(cleanExperience),
  };
  return settings ? withGrocerySettings(whoami, settings.data) : whoami;
}

/** The grocery marketplace keeps part of its settings with its orders. */
function withGrocerySettings(whoami: WhoamiData, settings: GrocerySettings): WhoamiData {
  // Settings are spread last, so they win where both have a key. The other marketplaces keep their
  // objects.
  return {
    ...whoami,
    experiences: whoami.experiences?.map((experience) =>
      experience.name === "daily"
        ? { ...experience, config: { ...experience.config, ...settings } }
        : experience,
    ),
  };
}

/** The marketplaces that turned out not to be offered, since one was. Each answer may say something else. */
const left = new Set<string>();

/** The selected marketplace isn't offered here: go to one that is. */
function leaveSelected(whoami: WhoamiData): void {
  // Added before the search, so the selected marketplace can't be its own successor. This also
  // stops a circle: from "zarn" to "food", whose answer offers only "zarn", ends in the error
  // screen.
  left.add(Marketplace.getSelectedMarketplace());
  const target = ExperienceUtil.getAvailableExperiencesName(whoami).find(
    (key) => Marketplace.isSupported(key) && !left.has(key),
  );
  const switchTo = (key: string) => void Marketplace.switchToMarketplace(key, afresh);
  openPayment.whenClosed(() => {
    if (target) switchTo(target);
    else {
      // The retry starts with a clean slate; otherwise marketplaces left earlier would stay
      // barred, even if the next answer offers them.
      left.clear();
      ExperienceUtil.renderFatalErrorScreen("E00_NO_EXPERIENCE_AVAILABLE", () =>
        switchTo(Marketplace.getSelectedMarketplace()),
      );
    }
  });
}

/** Of overlapping requests the newest holds, in whatever order their answers come. */
const turns = { asked: 0, answered: 0 };

function* getWhoami(action: ReturnType<typeof WhoamiActions.getWhoami>) {
  const { success, error, isAppStarting, isInitialFlow } = action;
  // Turns are given out before anything is awaited, so they follow the order of the dispatches.
  turns.asked += 1;
  const turn = turns.asked;
  try {
    const query: WhoamiQuery = isAppStarting ? yield call(getNearbyQuery) : {};
    const whoami: WhoamiData = yield call(load, query);
    // Read before the new answer is stored, since the comparison at the end needs the old one.
    const previous: WhoamiData | null = yield select((state: AppState) => state.whoami.data);
    // With turns 1 and 2 under way and 2 answered first, 1 is below 2 and its caller gets the
    // stored data. A failed request doesn't raise the answered turn, so an older answer still
    // counts after a newer one failed. Without stored data even a late answer is used.
    if (turn < turns.answered && previous) return success?.(previous);
    turns.answered = turn;
    const experience = ExperienceUtil.getCurrentExperience(whoami);
    // Nothing is stored, and neither callback is called, as the app goes elsewhere.
    if (!experience) return leaveSelected(whoami);
    left.clear();

    yield put(WhoamiActions.getWhoamiSuccess(whoami));
    // Without a pin in the answer the former one is kept, so that requests don't lose their place.
    if (experience.selectedPin) yield put(WhoamiActions.setWhoamiPin(experience.selectedPin));
    yield put(SettingsActions.getSettingsSuccess(experience.config));
    if (Marketplace.isInstant() && !isAppStarting) {
      yield all([put(InstantConfigActions.getInstantConfig()), put(SearchActions.getPresearchCMS())]);
    }
    Analytics.trackZoneCode(ExperienceUtil.getSelectedZoneCodes(whoami));
    success?.(whoami);
    const { status }: AppState["customer"] = yield select((state: AppState) => state.customer);
    // The server knows no customer while the store still has one signed in, so the session is
    // checked.
    if (!whoami.customer && status === CustomerState.SIGNED_IN) yield put(CustomerActions.checkSession());
    if (!isInitialFlow) Marketplace.rerenderAppIfFastSwitchExperiencesChanged(previous, whoami);
  } catch (failure) {
    // Only the failure is reported; the last answer stays in the store.
    yield put(WhoamiActions.getWhoamiFailure(getDefaultApiError(failure)));
    error?.();
  }
}

export function* whoamiSaga() {
  // Each request runs to its end instead of being cancelled by the next, so each caller hears of
  // its own. Which answer holds is settled by the turns.
  yield takeEvery(WhoamiActionTypes.WHOAMI_GET, getWhoami);
}
