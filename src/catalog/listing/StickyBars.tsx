import { DailyStickyBars } from "../../../marketplaces/daily/DailyStickyBars";
import { FoodHomeScreenOrderStatus } from "../../../marketplaces/food/FoodHomeScreenOrderStatus";
import { IsActiveScreen } from "../../cms/IsActiveScreen";
import { Marketplace } from "../../marketplace/Marketplace";
import type { CatalogListProps } from "./CatalogList";

/** What the marketplaces keep in view below a listing. */
export const StickyBars = ({ navigator, isHomeScreen }: CatalogListProps) => (
  <>
    <DailyStickyBars navigator={navigator} />
    {Marketplace.isFood() && isHomeScreen ? (
      <IsActiveScreen.Consumer>
        {(isActive) => <FoodHomeScreenOrderStatus navigator={navigator} isActiveScreen={isActive} />}
      </IsActiveScreen.Consumer>
    ) : null}
  </>
);
