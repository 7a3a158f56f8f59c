import type { FoodOutlet } from "./FoodOutlet";

/** Whether a restaurant takes orders now. */
export const isOutletOpen = ({ operatingStatusCode }: Pick<FoodOutlet, "operatingStatusCode">): boolean =>
  !operatingStatusCode || operatingStatusCode === "open";
