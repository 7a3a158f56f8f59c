/*
 * Reads the phone's position and leaves it in a web page as a JSON text in local storage, then
 * fires an event of the same name. A failed reading is delivered too, with the status ERROR, so a
 * page that is still there hears about either outcome.
 */
import type { WebViewHandle } from "../../platform";
import { LocationProviderV2 } from "../address/LocationProviderV2";
import { MapUtil } from "../address/MapUtil";

const { denied, never_ask_again, disabled } = LocationProviderV2.geolocationErrorStatus;
const refusals: readonly unknown[] = [denied, never_ask_again, disabled];

async function readPosition(): Promise<object> {
  try {
    const { coords } = await LocationProviderV2.getCurrentPosition({ forceLocationRequest: true });
    return { status: "OK", data: { latitude: coords.latitude, longitude: coords.longitude } };
  } catch (failure) {
    const { PERMISSION_DENIED, ERROR } = MapUtil.LOCATION_STATES;
    const isRefused = refusals.includes(failure);
    return { status: "ERROR", error: isRefused ? PERMISSION_DENIED : ERROR };
  }
}

/** Leaves the customer's position where the page that asked looks for it. */
export async function answerPosition(getPage: () => WebViewHandle | null | undefined): Promise<void> {
  const result = JSON.stringify(await readPosition());
  // The page is looked up after the reading, as it may have gone meanwhile. The second stringify
  // makes the JSON a quoted script literal.
  getPage()?.injectJavaScript(`window.localStorage.setItem("device_location", ${JSON.stringify(result)});
window.dispatchEvent(new Event("device_location"));
true;`);
}
