/*
 * Holds the fixed list of requests to the rider and puts it into the caller's language for a
 * basket.
 */
import type { FoodDeliveryPreferenceItem } from "../../marketplaces/food/FoodCheckoutSessionData";
import type { Call } from "../http";
import type { Basket } from "./baskets";

/** What a rider can be asked for. */
export const preferences = [
  { code: "leavedoor", name: { en: "Leave it at the door", ar: "اتركه عند الباب" } },
  { code: "dontring", name: { en: "Don't ring the bell", ar: "لا تقرع الجرس" } },
  { code: "lobby", name: { en: "Meet me in the lobby", ar: "قابلني في الردهة" } },
];

/**
 * Unchosen entries are listed too, with value false. The list sets the order, whatever order the
 * wishes have.
 */
export const preferencesOf = ({ wishes }: Basket, { language }: Call): FoodDeliveryPreferenceItem[] =>
  preferences.map(({ code, name }) => ({
    code,
    name: name[language],
    value: wishes.preferences.includes(code),
  }));
