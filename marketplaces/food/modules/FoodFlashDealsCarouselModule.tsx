/*
 * Shows restaurants in the shared outlet carousel and lays a countdown over the foot of each
 * picture. The end time travels from the outlet's flash deal into `Countdown`, which decides at
 * mount whether the deal is still running. The clock itself is mounted only while the row is
 * within the screen, and its expiry closes the countdown for good.
 */
import { useState } from "react";
import { View } from "react-native";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { I18n } from "../../../src/i18n/I18n";
import { FoodRestaurantBox } from "../../../src/kit/FoodRestaurantBox";
import { Text } from "../../../src/kit/Text";
import { Timer } from "../../../src/kit/Timer";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { OutletCarousel } from "./OutletCarousel";
import { sourceOf } from "./OutletRow";

/** Its clock rests off the screen. When the time is up it leaves. */
function Countdown({ endsAt = "", isInView }: { endsAt?: string; isInView: boolean }) {
  // Evaluated once per mount, which is why the carousel gives the countdown its end time as key: a
  // new end time mounts a new one and asks again. A missing end time becomes "", which parses to
  // NaN, and NaN is not greater than the present, so nothing is shown.
  const [isOpen, setOpen] = useState(() => Date.parse(endsAt) > Date.now());
  if (!isOpen) return null;
  return (
    <View style={styles.countdown}>
      <Text style={styles.text}>{I18n.t("food_deal_ends_in")}</Text>
      {isInView ? (
        <Timer
          expiry={endsAt}
          digitsOnly
          disableDays
          onExpire={() => setOpen(false)}
          textStyle={styles.text}
        />
      ) : null}
    </View>
  );
}

/** Offers of restaurants, each with the time that is left for it. */
export const FoodFlashDealsCarouselModule = (inputs: ModuleInputs) => (
  <OutletCarousel
    inputs={inputs}
    width={ThemeManager.metrics.foodProductBoxCarouselWidth() + 16}
    renderOutlet={(outlet) => (
      <FoodRestaurantBox
        item={outlet}
        navigator={inputs.navigator}
        context={sourceOf(inputs)}
        isHomeScreen={inputs.isHomeScreen}
        pictureFooter={
          <Countdown
            key={outlet.misc?.flashDeals?.endAt}
            endsAt={outlet.misc?.flashDeals?.endAt}
            isInView={inputs.isInScreenBounds}
          />
        }
      />
    )}
  />
);

/**
 * The label and the clock share `text`, so the strip reads as one line with the two pushed to its
 * opposite ends.
 */
const styles = StyleSheet.create({
  countdown: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 10,
    paddingVertical: 5,
    backgroundColor: () => ThemeManager.colors.whiteColor(0.6),
  },
  text: { fontSize: 13, fontWeight: "600", color: "$foodChineseBlack" },
});
