import { all, call, put, select, takeEvery } from "redux-saga/effects";
import { InstantConfigActions } from "../../marketplaces/instant/instantConfig";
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
import type { WhoamiData } from "../marketplace/WhoamiData";
import { type WhoamiQuery, WhoamiService } from "../marketplace/WhoamiService";
import { WhoamiActions, WhoamiActionTypes } from "../marketplace/whoami";
import { SearchActions } from "../search/SearchActions";
import type { AppState } from "../store/AppState";

async function getNearbyQuery(): Promise<WhoamiQuery> {
  try {
    const { coords } = await LocationProviderV2.getCurrentPosition({
      accuracy: { android: "balanced", ios: "hundredMeters" },
      timeout: 1000,
    });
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

async function load(query: WhoamiQuery): Promise<WhoamiData> {
  if (!Marketplace.isGrocery() && !Marketplace.isDaily()) return (await WhoamiService.getWhoami(query)).data;
  const [whoami, settings] = await Promise.all([
    WhoamiService.getWhoami(query),
    SettingsService.getGrocerySettings(),
  ]);
  return withGrocerySettings(whoami.data, settings.data);
}

/** The grocery marketplace keeps part of its settings with its orders. */
function withGrocerySettings(whoami: WhoamiData, settings: GrocerySettings): WhoamiData {
  return {
    ...whoami,
    experiences: whoami.experiences?.map((experience) =>
      experience.name === "daily"
        ? { ...experience, config: { ...experience.config, ...settings } }
        : experience,
    ),
  };
}

/** The selected marketplace isn't offered here: go to one that is. */
function leaveSelected(whoami: WhoamiData): void {
  const target = ExperienceUtil.getAvailableExperiencesName(whoami).find(Marketplace.isSupported);
  const switchTo = (key: string) => void Marketplace.switchToMarketplace(key, afresh);
  openPayment.whenClosed(() => {
    if (target) switchTo(target);
    else {
      ExperienceUtil.renderFatalErrorScreen("E00_NO_EXPERIENCE_AVAILABLE", () =>
        switchTo(Marketplace.getSelectedMarketplace()),
      );
    }
  });
}

let lastAsked = 0;
let lastStored = 0;

function* getWhoami(action: ReturnType<typeof WhoamiActions.getWhoami>) {
  const { success, error, isAppStarting, isInitialFlow } = action;
  lastAsked += 1;
  const own = lastAsked;
  try {
    const query: WhoamiQuery = isAppStarting ? yield call(getNearbyQuery) : {};
    const whoami: WhoamiData = yield call(load, query);
    const experience = ExperienceUtil.getCurrentExperience(whoami);
    if (!experience) return leaveSelected(whoami);

    const previous: WhoamiData | null = yield select((state: AppState) => state.whoami.data);
    if (own < lastStored && previous) {
      // It was asked before the answer that is there: the customer or the address may have changed since.
      success?.(previous);
      return;
    }
    lastStored = own;
    yield put(WhoamiActions.getWhoamiSuccess(whoami));
    yield put(SettingsActions.getSettingsSuccess(experience.config));
    if (Marketplace.isInstant() && !isAppStarting) {
      yield all([put(InstantConfigActions.getInstantConfig()), put(SearchActions.getPresearchCMS())]);
    }
    Analytics.trackZoneCode(ExperienceUtil.getSelectedZoneCodes(whoami));
    success?.(whoami);
    if (!isInitialFlow) Marketplace.rerenderAppIfFastSwitchExperiencesChanged(previous, whoami);
  } catch (failure) {
    yield put(WhoamiActions.getWhoamiFailure(getDefaultApiError(failure)));
    error?.();
  }
}

export function* whoamiSaga() {
  yield takeEvery(WhoamiActionTypes.WHOAMI_GET, getWhoami);
}
