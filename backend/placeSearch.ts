/*
 * Answers two requests over the list of places: suggestions for typed text, and the coordinates of
 * one chosen suggestion. Both the typed text and the names pass through `plain`, so that they
 * compare alike in either language. The `place_id` handed out by the first request is what the
 * second looks up, and both refuse a request without a key.
 */
import { countries } from "./countries";
import { describePlace } from "./geography";
import { type Place, places } from "./geography/places";
import { type Call, json, type Routes } from "./http";
import type { Country, Language } from "./words";

const mostPredictions = 6;

/** Whatever the way of writing: "الـقوز", "al-quoz" and "Al Quoz" are one. */
const plain = (text: string) =>
  text
    .toLowerCase()
    .normalize("NFKD")
    .replace(/\p{M}|ـ/gu, "")
    .replace(/[أإآ]/g, "ا")
    .replace(/[^\p{L}\p{N}]+/gu, " ")
    .trim();

/**
 * The space in front lets a search for a space and a word match only at the start of a word: "
 * quoz" is found in " al quoz", " uoz" is not. City names that are missing join as nothing.
 */
function wordsOf({ country, city, name }: Place): string {
  const cityName = countries[country].cities[city];
  return ` ${plain([name.en, name.ar, cityName?.en, cityName?.ar].join(" "))}`;
}

/**
 * The id is the position in `places`, so reordering the list changes what ids given out earlier
 * point to.
 */
const idOf = (place: Place) => `place-${places.indexOf(place)}`;

function predictionOf(place: Place, language: Language) {
  const { area, city } = describePlace(place, language);
  const secondary = [city.name, countries[place.country].name[language]].join(
    language === "ar" ? "، " : ", ",
  );
  return {
    place_id: idOf(place),
    description: [area, secondary].join(language === "ar" ? "، " : ", "),
    structured_formatting: { main_text: area, secondary_text: secondary },
  };
}

/** What the request's parameters say, whoever asks: the service belongs to no shop. */
const asked = ({ query }: Call) => ({
  language: (query.get("language") === "ar" ? "ar" : "en") as Language,
  country: (query.get("region") ?? "").toUpperCase() as Country | "",
  hasKey: !!query.get("key"),
});

const denied = () => json({ status: "REQUEST_DENIED", error_message: "The request holds no key." });

/** A places service as map providers offer it: suggestions for what is typed, then the place behind one. */
export const routes: Routes = {
  "GET /place/autocomplete/json": (call) => {
    const { language, country, hasKey } = asked(call);
    if (!hasKey) return denied();
    // Empty input becomes one empty word, which every place matches, so the first places of the
    // country are suggested.
    const typed = plain(call.query.get("input") ?? "").split(" ");
    // All typed words must match, in any order, and may mix English and Arabic. Without a region
    // every country is searched.
    const found = places.filter(
      (place) =>
        (!country || place.country === country) && typed.every((word) => wordsOf(place).includes(` ${word}`)),
    );
    return json({
      status: found.length > 0 ? "OK" : "ZERO_RESULTS",
      predictions: found.slice(0, mostPredictions).map((place) => predictionOf(place, language)),
    });
  },

  "GET /place/details/json": (call) => {
    if (!asked(call).hasKey) return denied();
    const place = places.find((one) => idOf(one) === call.query.get("place_id"));
    if (!place) return json({ status: "NOT_FOUND" });
    const { latitude: lat, longitude: lng } = place;
    return json({ status: "OK", result: { geometry: { location: { lat, lng } } } });
  },
};
