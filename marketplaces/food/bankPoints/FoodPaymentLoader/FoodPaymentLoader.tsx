/*
 * Covers the page with a turning picture and a line of text while the customer waits. One animated
 * value runs from 0 to 1 over and over and is mapped to an angle. An effect starts the loop and
 * its cleanup stops it; where stillness is wanted the loop isn't started, and the picture and text
 * show all the same.
 */
import { useRef } from "react";
import { Animated, Easing, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { useStillness } from "../../../../src/kit/useStillness";
import { useVisibleEffect } from "../../../../src/navigation/useVisibleEffect";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

/** Fills the page for as long as a payment is under way. */
export function FoodPaymentLoader() {
  // Kept in a ref, since a new value on a later render would leave the running loop turning one
  // that the picture no longer uses.
  const turn = useRef(new Animated.Value(0)).current;
  const isStill = useStillness();
  useVisibleEffect(() => {
    if (isStill) return;
    // An even pace and a full turn hide the jump from 1 back to 0. As the loop has no end, it must
    // not count as an interaction, or work waiting for interactions to finish would be held up.
    const loop = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1000,
        easing: Easing.linear,
        useNativeDriver: true,
        isInteraction: false,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [turn, isStill]);
  // A quarter of a second into a round the value is 0.25, which gives 90 degrees.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "360deg"] });
  return (
    <View accessibilityRole="progressbar" accessibilityLabel={I18n.t("loading")} style={styles.page}>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Image source={ThemeManager.images.foodPaymentLoader()} style={styles.picture} />
      </Animated.View>
      <Text accessibilityLiveRegion="polite" style={styles.text}>
        {I18n.t("food_payment_loader")}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 40, backgroundColor: "$whiteColor" },
  picture: { width: "0.37 * $screenWidth", height: "0.37 * $screenWidth" },
  text: {
    ...ThemeManager.styles.semiboldTextStyle(),
    marginHorizontal: "0.1 * $screenWidth",
    fontSize: "$increasedLargeFont",
    lineHeight: 24,
    textAlign: "center",
    color: "$foodChineseBlack",
  },
});
