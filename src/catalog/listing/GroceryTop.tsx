import { GroceryGlobalInfo } from "../../../marketplaces/daily/GroceryGlobalInfo";
import { GroceryGmmReminder } from "../../../marketplaces/daily/GroceryGmmReminder";
import type { CatalogListProps } from "./CatalogList";

/** What the grocer says above every listing. */
export const GroceryTop = ({ navigator, isHomeScreen = false, expandedSwitcher }: CatalogListProps) => (
  <>
    <GroceryGmmReminder navigator={navigator} isHomeScreen={isHomeScreen} />
    {isHomeScreen ? <GroceryGlobalInfo navigator={navigator} expandedSwitcher={expandedSwitcher} /> : null}
  </>
);
