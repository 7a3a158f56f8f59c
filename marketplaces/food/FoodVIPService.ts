import { foodCatalog, getFood } from "./FoodApi";

/** What the membership is advertised with in one place of the app. */
export interface FoodVIPTouchpoint {
  bannerImageUrl?: string;
  linkUrl?: string;
}

export const FoodVIPService = {
  getVIPTouchpoints: (pages: "account" | "cart", isSelfPickup = false) =>
    getFood<Readonly<Record<string, FoodVIPTouchpoint | undefined>>>(
      `${foodCatalog}/touchpoints?pages=${pages}${isSelfPickup ? "&delivery_type=self_pickup" : ""}`,
    ),
};
