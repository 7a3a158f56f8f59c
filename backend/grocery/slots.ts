import type { GroceryDeliverySlot } from "../../marketplaces/daily/GroceryCartData";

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

/** "2026-03-04", by the Gulf's clocks. */
export const dayFormat = new Intl.DateTimeFormat("sv-SE", { dateStyle: "short", timeZone: "Asia/Dubai" });

const clock = (time: number) => `${String(time).padStart(2, "0")}:00`;

export const timeText = ([from, to]: readonly [number, number]) => `${clock(from)} – ${clock(to)}`;

function slotOn(date: string, [from, to]: readonly [number, number], isAutoCheckout: boolean) {
  const starts = Date.parse(`${date}T${clock(from)}:00+04:00`);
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

/** What can still be ordered for, day by day. */
export function slotsFrom(now = Date.now()): Slot[] {
  return Array.from({ length: daysAhead }, (_, count) => dayFormat.format(now + count * day)).flatMap(
    (date) =>
      [slotOn(date, early, true), ...windows.map((window) => slotOn(date, window, false))].filter(
        ({ lastOrderAt }) => Date.parse(lastOrderAt) > now,
      ),
  );
}

/** The one that was chosen, or the next one where that has gone by. */
export function slotFor(code: string, isAuto: boolean, now = Date.now()): Slot | undefined {
  const slots = slotsFrom(now).filter(({ isAutoCheckout }) => isAutoCheckout === isAuto);
  return slots.find((slot) => slot.code === code) ?? slots[0];
}

/** Others were quicker: on the third day from now nothing is left of the early afternoon. */
export const isFull = ({ code }: Slot, now = Date.now()): boolean =>
  code === `${dayFormat.format(now + 2 * day)}-11`;

/** Late drivers carry nothing that has to stay cool. */
export const isLate = ({ code }: Slot): boolean => code.endsWith("-19");
