/*
 * Tells the kinds of tile items apart at run time by a field that marks them, and narrows their
 * type for the caller.
 */
import { Marketplace } from "../../marketplace/Marketplace";
import type { FoodOutlet } from "../FoodRestaurantBox";
import type { GiftCardHit } from "./GiftCardHit";
import type { ProductBoxProps } from "./ProductBoxProps";

type Hit = ProductBoxProps["item"];

export const isGiftCard = (item: Hit): item is GiftCardHit => "frame" in item;
/**
 * In the food marketplace every item passes as an outlet, whatever its fields; elsewhere the
 * outletCode field decides.
 */
export const isOutlet = (item: Hit): item is FoodOutlet => Marketplace.isFood() || "outletCode" in item;
