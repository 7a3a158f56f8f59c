import { OverlaysQueue } from "../../src/navigation/OverlaysQueue";

/** What the food home has to say. */
export const FoodHomeOverlaysQueue = new OverlaysQueue();
