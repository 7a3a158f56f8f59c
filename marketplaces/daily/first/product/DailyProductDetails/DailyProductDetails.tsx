import { productDetailsOf } from "../../../../../src/product/ProductDetails";
import { DeliveryPreferenceBar } from "./DeliveryPreferenceBar";
import { useDailyRows } from "./useDailyRows";

/** The page of a grocery in the first generation. */
export const DailyProductDetails = productDetailsOf(useDailyRows, DeliveryPreferenceBar);
