/*
 * Offers half-hour slots in which a scheduled order can arrive, and checks a chosen time against
 * them. The list is built anew from the current time on each call, so a time that was on offer can
 * be gone when it is checked later. Times are handled as local text such as "2026-12-23T12:30:00",
 * and a slot is named by its start.
 */
import type { FoodSchedulingInfo } from "../../marketplaces/food/FoodRestaurantData";
import type { Restaurant } from "../catalog/restaurants";
import { localDay, localTime } from "../clock";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import type { Country } from "../words";

const minute = 60_000;
const day = 24 * 60 * minute;
const slotSize = 30;
const firstHour = 11;
const lastHour = 23;

/**
 * Starts of the slots, "11:00" to "22:30": 12 hours of two slots each make 24. The last hour is an
 * end and not a start.
 */
const times = Array.from({ length: ((lastHour - firstHour) * 60) / slotSize }, (_, index) => {
  const minutes = firstHour * 60 + index * slotSize;
  return [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, "0")).join(":");
});

/** The times of the next three days for which a restaurant still takes orders. The smallest ones take none. */
function slotsOf(
  { level, minutes, isOpen }: Restaurant,
  country: Country,
  now = Date.now(),
): Record<string, string[]> {
  if (level === 1 || !isOpen) return {};
  // Leaves the restaurant its own minutes plus one slot. The filter below compares text, which
  // follows the clock because each part has a fixed width.
  const earliest = localTime(country, now + (minutes + slotSize) * minute);
  const days = [0, 1, 2].map((count) => localDay(country, now + count * day));
  return Object.fromEntries(
    days
      .map((date) => [date, times.filter((time) => `${date}T${time}:00` >= earliest)] as const)
      .filter(([, left]) => left.length > 0),
  );
}

/** A time as the app names it, if the restaurant has it on offer. */
export function isOnOffer(restaurant: Restaurant, scheduleAt: string, country: Country): boolean {
  const [date = "", time = ""] = scheduleAt.split("T");
  return slotsOf(restaurant, country)[date]?.some((one) => `${one}:00` === time) ?? false;
}

/** "12:30 - 13:00". */
export function rangeOf(scheduleAt: string): string {
  const [hours = 0, minutes = 0] = (scheduleAt.split("T")[1] ?? "").split(":").map(Number);
  // Counted in minutes from midnight: "12:30" gives 750 + 30 = 780, so the end is "13:00". The
  // remainder by 24 turns an end at midnight into "00:00".
  const end = hours * 60 + minutes + slotSize;
  return `${scheduleAt.slice(11, 16)} - ${String(Math.floor(end / 60) % 24).padStart(2, "0")}:${String(end % 60).padStart(2, "0")}`;
}

export function schedulingOf(
  restaurant: Restaurant,
  asker: Pick<Call, "country" | "language">,
): FoodSchedulingInfo {
  const say = speakTo(asker);
  return {
    slots: slotsOf(restaurant, asker.country),
    slotSize,
    selectorTitle: say("As soon as possible", "في أقرب وقت ممكن"),
    selectorSubtitle: say("Or choose a time that suits you", "أو اختر وقتًا يناسبك"),
  };
}
