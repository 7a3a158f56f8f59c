/*
 * Turns items from a request into basket lines and works out the lists that follow from adding,
 * replacing or recounting them. readLine checks dish, options and quantity and gives the line a
 * hash of what was wished for; withLine and withQuantity find lines by that hash. Both return new
 * lists and leave the given one alone, so a refusal on the way does no harm to the basket.
 */
import { createHash } from "node:crypto";
import type { FoodModifierMap, FoodSessionItem } from "../../marketplaces/food/FoodCheckoutSessionData";
import type { Dish, Restaurant } from "../catalog/restaurants";
import { badRequest, type Fields, isRecord, notFound, Refusal } from "../http";
import { choicesOf, isCake, isSoldOut, mostOf } from "./menu";

/** A dish in a basket, with what was chosen. */
export interface Line extends FoodSessionItem {
  dish: Dish;
  modifiers: FoodModifierMap;
}

const soldOut = ({ en, ar }: Dish["name"]) =>
  new Refusal(409, { en: `${en} is sold out.`, ar: `نفد ${ar}.` });

/** The chosen options, after a look at whether the kitchen can do it. */
function readChosen(dish: Dish, given: unknown): FoodModifierMap {
  // Null or nothing at all counts as no choices; required groups are still checked below.
  if (given != null && !isRecord(given)) throw badRequest();
  // Holds the paths not yet accounted for. Each group visited takes its own out, and what is left
  // at the end belongs nowhere.
  const open = new Map(Object.entries(given ?? {}));
  const chosen: Record<string, Record<string, number>> = {};
  // Goes down through the options taken. The prefix "pizza-crust/pizza-crust.filled-with-cheese/"
  // and the code "crust-cheese" make the path under which the nested choice must be sent.
  const visit = (codes: readonly string[], above: string) => {
    for (const { code, name, options, fewest, most, mostOfOne } of choicesOf(codes)) {
      const path = above + code;
      // A group that wasn't sent counts as empty, so a required one fails on its minimum.
      const counts = open.get(path) ?? {};
      open.delete(path);
      if (!isRecord(counts)) throw badRequest();
      let total = 0;
      for (const [option, count] of Object.entries(counts)) {
        const found = options.find((one) => one.code === option);
        if (!found || typeof count !== "number" || !Number.isInteger(count)) throw badRequest();
        // An option set to 0 must be left out instead. A mostOfOne of 0 still allows one.
        if (count < 1 || count > Math.max(1, mostOfOne)) throw badRequest();
        if (found.isOut) throw soldOut(found.name);
        // Written per option, so an empty group leaves no entry and gives the same hash as a group
        // that wasn't sent.
        chosen[path] = { ...chosen[path], [option]: count };
        total += count;
        visit(found.choices, `${path}/${option}/`);
      }
      // Portions count, not kinds: olives twice make 2.
      if (total < fewest || total > most) {
        throw badRequest(`Please choose again: ${name.en}`, `يرجى الاختيار من جديد: ${name.ar}`);
      }
    }
  };
  visit(dish.choices, "");
  // Unknown groups end up here, and so do choices under an option that wasn't taken.
  if (open.size > 0) throw badRequest();
  return chosen;
}

/**
 * Lets 0 through, because withQuantity removes a line that way; readLine refuses it itself.
 */
function readQuantity(value: unknown): number {
  if (typeof value !== "number" || !Number.isInteger(value) || value < 0 || value > 99) throw badRequest();
  return value;
}

const hashOf = (...parts: unknown[]) =>
  createHash("sha256").update(JSON.stringify(parts)).digest("hex").slice(0, 12);

/** One dish as it is wanted in a basket. */
export function readLine(fields: unknown, restaurant: Restaurant): Line {
  if (!isRecord(fields)) throw badRequest();
  const dish = restaurant.menu.find(({ code }) => code === fields.itemCode);
  if (!dish) throw notFound();
  if (isSoldOut(dish)) throw soldOut(dish.name);
  const qty = readQuantity(fields.qty);
  if (qty === 0) throw badRequest();
  const modifiers = readChosen(dish, fields.modifiers);
  // Only cakes carry a note, cut to 25 characters. For other dishes it is dropped before hashing,
  // so it can't split equal wishes into two lines.
  const notes = isCake(dish) && typeof fields.notes === "string" ? fields.notes.trim().slice(0, 25) : "";
  return {
    dish,
    itemCode: dish.code,
    itemHash: hashOf(dish.code, modifiers, notes),
    qty,
    modifiers,
    ...(notes && { notes }),
  };
}

/**
 * The limit is for the dish across all its lines: 2 with olives and 3 without count as 5.
 */
function checkQuantity(lines: readonly Line[], dish: Dish): void {
  const most = mostOf(dish);
  const total = lines.reduce((sum, line) => sum + (line.dish === dish ? line.qty : 0), 0);
  if (total > most) {
    throw badRequest(`You can order ${most} of these at most.`, `يمكنك طلب ${most} منه كحد أقصى.`);
  }
}

/** The basket with one line more, which may take the place of another. The same wish twice is one line. */
export function withLine(lines: readonly Line[], line: Line, replaced?: unknown): Line[] {
  // Without a hash to replace, this is -1; the filter then keeps all lines and the new one goes to
  // the end.
  const place = lines.findIndex(({ itemHash }) => itemHash === replaced);
  const others = lines.filter((_, index) => index !== place);
  const same = others.findIndex(({ itemHash }) => itemHash === line.itemHash);
  // An equal line elsewhere takes up the quantity and keeps its place. Otherwise the new line goes
  // where the replaced one stood, so an edit doesn't move it.
  const next =
    same >= 0
      ? others.map((one, index) => (index === same ? { ...one, qty: one.qty + line.qty } : one))
      : others.toSpliced(place >= 0 ? place : others.length, 0, line);
  checkQuantity(next, line.dish);
  return next;
}

export function withQuantity(lines: readonly Line[], { itemHash, qty }: Fields): Line[] {
  const line = lines.find((one) => one.itemHash === itemHash);
  if (!line) throw notFound();
  const next = lines.flatMap((one) => (one === line ? { ...one, qty: readQuantity(qty) } : one));
  // Checked only when the quantity grows, so that lowering it is possible even while the dish is
  // above its limit.
  if (readQuantity(qty) > line.qty) checkQuantity(next, line.dish);
  return next.filter((one) => one.qty > 0);
}
