import { DailyStickyBars } from "../../../marketplaces/daily/DailyStickyBars";
import { FoodHomeScreenOrderStatus } from "../../../marketplaces/food/FoodHomeScreenOrderStatus";
import { Marketplace } from "../../marketplace/Marketplace";
import type { CatalogListProps } from "./CatalogList";

/** What the marketplaces keep in view below a listing. */
export const StickyBars = ({ navigator, isHomeScreen, isActiveScreen }: CatalogListProps) => (
  <>
    <DailyStickyBars navigator={navigator} />
    {Marketplace.isFood() && isHomeScreen ? (
      <FoodHomeScreenOrderStatus navigator={navigator} isActiveScreen={isActiveScreen} />
    ) : null}
  </>
);
