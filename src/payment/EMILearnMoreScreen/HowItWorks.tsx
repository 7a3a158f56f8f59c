/*
 * Lists three numbered steps under a heading, each with a text and a picture. The smallest order
 * arrives as finished text and is put into the first two steps.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/** The way to instalments in three steps. */
export function HowItWorks({ minPrice }: { minPrice: string }) {
  // Pictures are functions, stored uncalled in the steps and called when each row is drawn.
  const { images } = ThemeManager;
  // The order matters, since the number shown is the position plus 1: the first entry is step 1,
  // the last step 3. The list is fixed in length and order, so the position can serve as key too.
  const steps = [
    { text: I18n.t("emi_learnmore_one", { minPrice }), picture: images.emiLearnMoreOne },
    { text: I18n.t("emi_learnmore_two", { minPrice }), picture: images.emiLearnMoreTwo },
    { text: I18n.t("emi_learnmore_three"), picture: images.emiLearnMoreThree },
  ];
  return (
    <View style={styles.steps}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("emi_how")}
      </Text>
      {steps.map(({ text, picture }, index) => (
        <View key={index} style={styles.step}>
          <Text style={styles.number}>{index + 1}</Text>
          <Text allowFontScaling style={styles.text}>
            {text}
          </Text>
          <Image source={picture()} style={styles.picture} />
        </View>
      ))}
    </View>
  );
}

/**
 * The number sits in a circle: a radius of 14 is half of 28, and a line height equal to the height
 * centres the digit vertically.
 */
const styles = StyleSheet.create({
  steps: { gap: 16, marginTop: 28, marginHorizontal: "$edgeSpacing" },
  title: { fontSize: 18, fontWeight: "bold" },
  step: { flexDirection: "row", alignItems: "center", gap: 12 },
  number: {
    width: 28,
    height: 28,
    borderRadius: 14,
    lineHeight: 28,
    textAlign: "center",
    fontWeight: "bold",
    overflow: "hidden",
    color: "$whiteColor",
    backgroundColor: "$accentColor",
  },
  text: { flex: 1, fontSize: 14, lineHeight: 20 },
  picture: { width: 72, height: 72 },
});
