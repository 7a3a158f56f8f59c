/*
 * Picks one value out of several by asking which marketplace is selected, and falls back to
 * `default` when no check that has a choice of its own answers true.
 */
import { Marketplace } from "./Marketplace";

const isSelected = {
  zarn: Marketplace.isZarn,
  food: Marketplace.isFood,
  instant: Marketplace.isInstant,
  money: Marketplace.isMoney,
  hastio: Marketplace.isHastio,
  grocery: Marketplace.isGrocery,
  /** The first generation of groceries. */
  daily: Marketplace.isDaily,
};
const names = Object.keys(isSelected) as (keyof typeof isSelected)[];

type Choices<Value> = { default: Value } & { [Name in keyof typeof isSelected]?: Value };

/** What fits the selected marketplace. For looks, see `Marketplace.getStylesFromContext`. */
export function byMarketplace<Value>(choices: Choices<Value>): Value {
  // The key's presence counts, not its value, so a choice of null or false still wins over
  // `default`.
  const name = names.find((name) => Object.hasOwn(choices, name) && isSelected[name]());
  return choices[name ?? "default"] as Value;
}
