import { I18nManager } from "react-native";
import { ApiClient } from "../api/ApiClient";
import config from "../api/altConfig";
import { platformName } from "../api/defaultHeaders";

export interface PlacePrediction {
  place_id: string;
  description?: string;
  structured_formatting?: { main_text?: string; secondary_text?: string };
}

interface PlaceDetails {
  /** In degrees. */
  geometry?: { location?: { lat?: number; lng?: number } };
}

/** Such services also answer refusals with HTTP 200. */
const successes: readonly unknown[] = [undefined, "OK", "ZERO_RESULTS"];

/** The region is a country code. */
async function ask<Answer>(path: string, region: string, parameters: Record<string, string>) {
  const answer = await ApiClient.get<Answer & { status?: string }>(`${config.placesUrl}/${path}/json`, {
    params: {
      ...parameters,
      key: config.placesKeys[platformName],
      region,
      language: I18nManager.isRTL ? "ar" : "en",
    },
  });
  if (!successes.includes(answer.data.status)) throw new Error(`Places service: ${answer.data.status}`);
  return answer;
}

/** Finds places by name. It belongs to the provider of the maps, not to the shop. */
export const PlacesService = {
  getPredictions: (input: string, region: string) =>
    ask<{ predictions?: readonly PlacePrediction[] | null }>("autocomplete", region, { input }),
  getDetails: (placeId: string, region: string) =>
    ask<{ result?: PlaceDetails }>("details", region, { place_id: placeId, fields: "geometry" }),
};
