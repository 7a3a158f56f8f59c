/*
 * Answers the requests that change how a cart's groceries come and are paid. Each entry of changes
 * either edits the Choices in place and returns nothing, or returns a screen that tells what
 * stands in the way. The shared route then refreshes the basket and sends that screen or the whole
 * cart. One more route only reads the slots of a group.
 */
import type { ResolutionData } from "../../../src/cart/CartData";
import { DailyExperiences } from "../../../src/store/DailyExperiences";
import { cartAnswer } from "../../cart/answer";
import { type Basket, basketOf, refresh } from "../../cart/basket";
import { recordsOf } from "../../cart/lines";
import {
  badRequest,
  type Call,
  type Fields,
  isRecord,
  json,
  notFound,
  Refusal,
  type Routes,
  readFields,
} from "../../http";
import { speakTo } from "../../pages/pieces";
import { isFull, isLate } from "../slots";
import { type Choices, choicesOf } from "./choices";
import { groupOf, slotRecord, slotsOf } from "./groups";

/** A change of how the groceries come, or what stands in its way. */
type Change = (choices: Choices, fields: Fields, call: Call, basket: Basket) => ResolutionData | undefined;

/**
 * A number in quotes is refused, because Number.isInteger doesn't convert. Whether the cart has
 * such a group isn't checked here.
 */
function readGroup({ groupIx }: Fields): number {
  if (!Number.isInteger(groupIx)) throw badRequest();
  return Number(groupIx);
}

const setSlot: Change = (choices, fields, call, { lines }) => {
  const group = readGroup(fields);
  // Searched among the slots that this group can have now, so a code from the other checkout mode,
  // or one too early for the pantry, isn't found.
  const slot = slotsOf(group, call).find(({ code }) => code === fields.deliveryTimeSlotCode);
  if (!slot) throw notFound();
  // slotsOf keeps the full slots, so one that was taken in the meantime gets this answer and not
  // the one for an unknown code.
  if (isFull(slot, call.country)) {
    throw new Refusal(409, {
      en: "This time has just been taken. Please choose another.",
      ar: "حُجز هذا الموعد للتو. يرجى اختيار موعد آخر.",
    });
  }
  // Only lines of the same group count: milk that comes with the fresh things doesn't stop a late
  // slot for the pantry.
  const cooled = lines.filter(
    (line) => groupOf(line, choices) === group && ["dairy", "meat"].includes(line.product.category.code),
  );
  // Returns before anything is stored, so the slot chosen earlier stays. Each line that must stay
  // cool is shown once, whatever its quantity.
  if (isLate(slot) && cooled.length > 0) {
    const say = speakTo(call);
    return {
      screenType: "resolution",
      title: say("Not everything can come that late", "لا يصل كل شيء في هذا الوقت المتأخر"),
      description: say(
        "These have to stay cool on their way. Take them out of your cart, or choose an earlier time.",
        "يجب أن تبقى هذه المنتجات مبردة في الطريق. أزلها من عربتك أو اختر موعدًا أبكر.",
      ),
      items: cooled.flatMap((line) => recordsOf(line, call).slice(0, 1)),
      actions: [
        { action: "goto-cart", label: say("Back to the cart", "العودة إلى العربة"), style: "emphasis" },
      ],
    };
  }
  // A new object, as slots is read-only. The choices for other groups are kept.
  choices.slots = { ...choices.slots, [group]: slot.code };
  return undefined;
};

const changes: Record<string, Change> = {
  "set-daily-cart-delivery-slot": setSlot,
  "set-daily-checkout-experience": (choices, { experience }) => {
    const isKnown =
      experience === DailyExperiences.AUTO_CHECKOUT || experience === DailyExperiences.MANUAL_CHECKOUT;
    if (!isKnown) throw badRequest();
    choices.isAuto = experience === DailyExperiences.AUTO_CHECKOUT;
    // The two modes offer different slots, so what was chosen under one is dropped for the other.
    choices.slots = {};
    return undefined;
  },
  "set-daily-cart-shipping-preferences": (choices, { preference }) => {
    const wishes = isRecord(preference) ? preference.shippingPreferences : undefined;
    if (!isRecord(wishes)) throw badRequest();
    // Replaces the whole set: a code that is left out, or is anything but true, is switched off.
    choices.wishes = new Set(Object.keys(wishes).filter((code) => wishes[code] === true));
    return undefined;
  },
  "set-daily-cart-preference": (choices, { preference, value }) => {
    if (preference !== "credit") throw badRequest();
    // Only the text "1" switches it on; the number 1 switches it off.
    choices.useCredits = value === "1";
    return undefined;
  },
};

export const routes: Routes = {
  ...Object.fromEntries(
    Object.entries(changes).map(([name, change]) => [
      `POST /_svc/cart-v1/${name}`,
      (call: Call) => {
        const basket = basketOf(call);
        // Runs before the refresh, so that the cart in the answer already follows the new choices.
        const question = change(choicesOf(call), readFields(call), call, basket);
        refresh(basket, call.country);
        return json(question ?? cartAnswer(basket, call));
      },
    ]),
  ),
  "POST /_svc/cart-v1/get-daily-cart-delivery-slots": (call) => {
    const slots = slotsOf(readGroup(readFields(call)), call);
    return json({ deliverySlots: slots.map((slot) => slotRecord(slot, call)) });
  },
};
