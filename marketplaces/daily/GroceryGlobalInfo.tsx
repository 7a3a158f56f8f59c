import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";

interface Props {
  navigator: ScreenNavigator;
  expandedSwitcher?: boolean;
}

/** Where groceries go and when, above a home that is a listing. */
export function GroceryGlobalInfo(_props: Props): null {
  return null;
}
