import type { GroceryDeliverySlot } from "../../marketplaces/daily/GroceryCartData";
import { localDay, momentOf } from "../clock";
import type { Country } from "../words";

const hour = 3_600_000;
const day = 24 * hour;
const daysAhead = 5;

/** From and to. The shop's own orders arrive before breakfast. */
export const windows = [
  [8, 11],
  [11, 14],
  [16, 19],
  [19, 22],
] as const;
const early = [5, 7] as const;

const clock = (time: number) => `${String(time).padStart(2, "0")}:00`;

export const timeText = ([from, to]: readonly [number, number]) => `${clock(from)} – ${clock(to)}`;

function slotOn(
  date: string,
  [from, to]: readonly [number, number],
  isAutoCheckout: boolean,
  country: Country,
) {
  const starts = momentOf(`${date}T${clock(from)}`, country);
  return {
    code: `${date}-${from}`,
    name: timeText([from, to]),
    deliveryDate: date,
    lastOrderAt: new Date(starts - 2 * hour).toISOString(),
    gsaCode: "GSA-1",
    isAutoCheckout,
  } satisfies GroceryDeliverySlot;
}

export type Slot = ReturnType<typeof slotOn>;

/** Every tile asks for them. */
const days = new Map<string, readonly Slot[]>();

function slotsOn(date: string, country: Country): readonly Slot[] {
  const key = `${date} ${country}`;
  const slots = days.get(key) ?? [
    slotOn(date, early, true, country),
    ...windows.map((window) => slotOn(date, window, false, country)),
  ];
  days.set(key, slots);
  return slots;
}

/** What can still be ordered for, day by day. */
export const slotsIn = (country: Country, now = Date.now()): Slot[] =>
  Array.from({ length: daysAhead }, (_, count) => localDay(country, now + count * day))
    .flatMap((date) => slotsOn(date, country))
    .filter(({ lastOrderAt }) => Date.parse(lastOrderAt) > now);

/** Those at which goods for the pantry can come: they are packed overnight. */
export const afterNight = (slots: readonly Slot[]): Slot[] =>
  slots.filter(({ deliveryDate }) => deliveryDate !== slots[0]?.deliveryDate);

/** The one that was chosen, or the next one where that has gone by. */
export function slotFor(code: string, isAuto: boolean, country: Country): Slot | undefined {
  const slots = slotsIn(country).filter(({ isAutoCheckout }) => isAutoCheckout === isAuto);
  return slots.find((slot) => slot.code === code) ?? slots[0];
}

/** What expires soon can't wait for a later day. */
export const isFirstDay = (slot: Slot | undefined, country: Country): boolean =>
  slot?.deliveryDate === slotsIn(country)[0]?.deliveryDate;

/** Others were quicker: on the third day from now nothing is left of the early afternoon. */
export const isFull = ({ code }: Slot, country: Country): boolean =>
  code === `${localDay(country, Date.now() + 2 * day)}-11`;

/** Late drivers carry nothing that has to stay cool. */
export const isLate = ({ code }: Slot): boolean => code.endsWith("-19");
