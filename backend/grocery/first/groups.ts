/*
 * Sorts the lines of a cart into groups that come together, and finds the time for each group. The
 * group follows from the product's category and the customer's wishes, and its number is the key
 * under which the chosen slot is stored. Slots are looked up anew on each call, so a stored choice
 * holds only while its slot is still open. The choices are only read here.
 */
import type {
  DailyShippingPreference,
  DailySlot,
  DailySlotData,
} from "../../../marketplaces/daily/first/DailyCartData";
import { ShippingPreferencesCodes } from "../../../src/store/ShippingPreferencesCodes";
import type { Line } from "../../cart/basket";
import { priceOf } from "../../cart/lines";
import { amountOf, worth } from "../../cart/money";
import { dayOf } from "../../catalog/times";
import { localDay, momentOf } from "../../clock";
import type { Call } from "../../http";
import { speakTo } from "../../pages/pieces";
import { afterNight, isFull, type Slot, slotsIn } from "../slots";
import { type Choices, choicesOf } from "./choices";

const { INSTANT, SHIPMENT_CONSOLIDATION, CONTACTLESS_DELIVERY, SAME_DAY_DELIVERY, NEXT_DAY_DELIVERY } =
  ShippingPreferencesCodes;

/**
 * These numbers are stored as keys of the chosen slots and sent to the app, so they can't be
 * renumbered freely.
 */
const FRESH = 0;
const PANTRY = 1;
/** The app knows this number as that of the quick delivery. */
const QUICK = 3;

/** Dirhams for the riders who come at once. */
const quickFee = 5;

/**
 * Goes by the parent category; a product without one is never quick.
 */
const isQuick = ({ product }: Line) => product.category.parent?.code === "treats";

/**
 * The first rule of groupOf, asked of a whole cart, so the two must change together. One such line
 * is enough, and an empty cart gives false.
 */
export const comesQuickly = (lines: readonly Line[], { wishes, isAuto }: Choices): boolean =>
  !isAuto && wishes.has(INSTANT) && lines.some(isQuick);

/** What is fresh comes first, the pantry a day later, and what the quick riders carry at once. */
export function groupOf(line: Line, { wishes, isAuto }: Choices): number {
  // Must come before the wish for everything together: with both wishes, snacks still come apart
  // and the rest in one group. Auto checkout has no quick group, even while the wish is stored.
  if (!isAuto && wishes.has(INSTANT) && isQuick(line)) return QUICK;
  if (wishes.has(SHIPMENT_CONSOLIDATION)) return FRESH;
  // A product without a parent category goes to the pantry.
  return line.product.category.parent?.code === "fresh" ? FRESH : PANTRY;
}

/** The times that a group can come at. */
export function slotsOf(group: number, call: Call): Slot[] {
  const { isAuto } = choicesOf(call);
  // Slots for auto checkout and for manual checkout are never mixed.
  const slots = slotsIn(call.country).filter(({ isAutoCheckout }) => isAutoCheckout === isAuto);
  // Only the pantry has to wait for a night; every other number gets all slots of the mode.
  return group === PANTRY ? afterNight(slots) : slots;
}

/**
 * The weekday is taken at noon local time, far enough from midnight not to slip into the day
 * before or after.
 */
export function slotRecord(slot: Slot, call: Pick<Call, "country" | "language">): DailySlot {
  return {
    deliveryDate: slot.deliveryDate,
    deliveryDateParam: dayOf(momentOf(`${slot.deliveryDate}T12:00`, call.country), call, {
      weekday: "short",
    }),
    deliveryTimeSlotCode: slot.code,
    deliveryTimeSlotName: slot.name,
    isAvailable: !isFull(slot, call.country),
  };
}

/** The chosen one, or the next where that has gone by. */
function chosenSlot(group: number, call: Call): Slot | undefined {
  // Full slots go first, so a slot that has filled up since it was chosen gives way to the next
  // open one as well. The result is undefined only when no slot is open.
  const slots = slotsOf(group, call).filter((slot) => !isFull(slot, call.country));
  return slots.find(({ code }) => code === choicesOf(call).slots[group]) ?? slots[0];
}

/** When the next order can come, also where there is nothing in the cart yet. */
export function earliestSlot(call: Call): DailySlotData | undefined {
  // The fresh group can take the first slot of all, since it needn't wait for a night.
  const slot = chosenSlot(FRESH, call);
  return slot && { ...slotRecord(slot, call), deliverySlotExpires: slot.lastOrderAt };
}

/** How the customer may wish it to come. */
export function wishesOf(lines: readonly Line[], call: Call): DailyShippingPreference[] {
  const say = speakTo(call);
  const choices = choicesOf(call);
  // Disabled wins over active. The wish stays stored meanwhile, so it shows as active again once
  // there is something quick in the cart.
  const status = (code: string, isPossible = true) =>
    !isPossible ? "disabled" : choices.wishes.has(code) ? "active" : "available";
  return [
    {
      code: INSTANT,
      type: "switch",
      name: say("Snacks and drinks at once", "المسليات والمشروبات فورًا"),
      description: say("Our riders bring them in 15 minutes.", "يوصلها دراجونا خلال 15 دقيقة."),
      status: status(INSTANT, !choices.isAuto && lines.some(isQuick)),
      priceDifference: amountOf(worth(quickFee, call)),
    },
    {
      code: SHIPMENT_CONSOLIDATION,
      type: "checkbox",
      name: say("Everything together", "الكل معًا"),
      description: say("One delivery, and one bag less.", "توصيلة واحدة وكيس أقل."),
      status: status(SHIPMENT_CONSOLIDATION),
      priceDifference: 0,
    },
    {
      code: CONTACTLESS_DELIVERY,
      type: "checkbox",
      name: say("Leave it at the door", "اتركه عند الباب"),
      description: say("We ring, and keep our distance.", "نقرع الجرس ونبتعد."),
      status: status(CONTACTLESS_DELIVERY),
      priceDifference: 0,
    },
  ];
}

/** When the groups of a cart come, by their numbers. */
export function slotGroups(lines: readonly Line[], call: Call): Record<number, DailySlotData> {
  const say = speakTo(call);
  const choices = choicesOf(call);
  // Each group once. The keys are whole numbers, so the finished record lists them in rising
  // order, whatever the order of the lines.
  const numbers = [...new Set(lines.map((line) => groupOf(line, choices)))];
  return Object.fromEntries(
    numbers.map((group): [number, DailySlotData] => {
      const own = lines.filter((line) => groupOf(line, choices) === group);
      // Two at 350 and one at 500 make 1200, before amountOf turns the sum into the amount that is
      // shown.
      const subtotal = own.reduce((sum, line) => sum + priceOf(line) * line.quantity, 0);
      const shared = { deliverySlotSubtotal: amountOf(subtotal) };
      // The riders have no slot: the group gets today's date, no slot code, and can't be changed.
      if (group === QUICK) {
        return [
          group,
          {
            ...shared,
            deliveryDate: localDay(call.country),
            deliveryDateParam: say("Today", "اليوم"),
            deliveryTimeSlotName: say("in 15 min", "خلال 15 د"),
            isChangeAllowed: false,
            deliverySlotHeader: {
              icon: INSTANT,
              message: say("<b>On its way</b> as soon as you order", "<b>ينطلق</b> فور طلبك"),
              bgColor: "#EFEBFB",
            },
          },
        ];
      }
      // Where every slot is full there is none, and the group goes out without day and time but
      // can still be changed.
      const slot = chosenSlot(group, call);
      // Quick products are in this group only while the quick delivery isn't switched on, so these
      // are the ones that it could be offered for. Auto checkout rules it out, so nothing is
      // offered there.
      const quick = own.filter(isQuick).length;
      // The same record as in the list of wishes, with its status and fee, so that the offer can
      // act as that switch.
      const wish = wishesOf(lines, call).find(({ code }) => code === INSTANT);
      return [
        group,
        {
          ...shared,
          ...(slot && slotRecord(slot, call)),
          isChangeAllowed: true,
          deliverySlotExpires: slot?.lastOrderAt,
          deliverySlotHeader:
            group === FRESH
              ? {
                  icon: SAME_DAY_DELIVERY,
                  message: say("<b>Fresh</b>, and kept cool", "<b>طازج</b> ومبرّد"),
                }
              : { icon: NEXT_DAY_DELIVERY, message: say("<b>For the pantry</b>", "<b>للمؤونة</b>") },
          deliverySlotMessage:
            quick > 0 && !choices.isAuto
              ? {
                  icon: INSTANT,
                  message: say(
                    "Snacks and drinks can be there in <b>15 minutes</b>",
                    "المسليات والمشروبات تصلك خلال <b>15 دقيقة</b>",
                  ),
                  shippingPreference: wish,
                }
              : null,
        },
      ];
    }),
  );
}
