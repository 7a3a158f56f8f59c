import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";

interface Props {
  navigator: ScreenNavigator;
  isHomeScreen: boolean;
}

/** Reminds of groceries that wait in the cart. */
export function GroceryGmmReminder(_props: Props): null {
  return null;
}
