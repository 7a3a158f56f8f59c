/*
 * Lets a past line be ordered again unless it is flagged as sold out or incompatible; a missing
 * flag counts as false.
 */
import type { FoodPastOrderItem } from "../../FoodPastOrderData";

export const isAvailable = ({ isOos, isIncompatible }: FoodPastOrderItem): boolean =>
  !isOos && !isIncompatible;
