/** A frozen table in which each member equals its name: `names("CART_CLEAR")` is `{CART_CLEAR: "CART_CLEAR"}`. */
export function names<const Name extends string>(...list: readonly Name[]): { readonly [N in Name]: N } {
  return Object.freeze(Object.fromEntries(list.map((name) => [name, name]))) as { readonly [N in Name]: N };
}
