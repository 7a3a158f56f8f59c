/** The grocery cart's total, which stays in view while the customer fills it. */
export function GroceryStickyCart(): null {
  return null;
}
