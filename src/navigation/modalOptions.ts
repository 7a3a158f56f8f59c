import type { ScreenOptions } from "../../platform";
import { NavigationUtil } from "../analytics/NavigationUtil";
import { Marketplace } from "../marketplace/Marketplace";

/** For modals that several marketplaces share: those of groceries are sheets. */
export const modalOptions = (): ScreenOptions | undefined =>
  Marketplace.isGrocery() ? NavigationUtil.getNonFullScreenModalOptions() : undefined;
