import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { DailySubscriptionDiscountData } from "./DailySubscriptionData";

/** The page that tells how automatic deliveries work. */
export const showHowItWorks = (navigator: ScreenNavigator) =>
  oneAtATime(navigator).push({
    screen: "zarn.DynamicLoaderScreen",
    passProps: { unstructured: "/auto-delivery" },
  });

/** What a subscription saves, and a way to read more. */
export const showSavings = (navigator: ScreenNavigator, data: DailySubscriptionDiscountData) =>
  oneAtATime(navigator).showOverlay({
    screen: "zarn.DailySubscriptionSavingsScreen",
    passProps: { data, onLearnMore: () => void showHowItWorks(navigator) },
  });
