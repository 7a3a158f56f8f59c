/*
 * Turns a fixed list of text and picture pairs into one row each, without a wrapper, so the parent
 * lays the rows out. A text comes from I18n, a picture from the theme as a function that is given
 * the country code of the settings. Each row puts its gradient first, so that number, text and
 * picture lie over it.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { useAppSelector } from "../../store/AppHooks";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/** How a card is bought, in three steps with a picture each, which stand on alternate sides. */
export function Guide() {
  const country = useAppSelector(({ settings }) => settings.country.code);
  const { gameCardsHowItWorks1, gameCardsHowItWorks2, gameCardsHowItWorks3 } = ThemeManager.images;
  const { gameCardsCreamColor, whiteColor } = ThemeManager.colors;
  // "as const" keeps each pair a tuple. Otherwise text and picture would merge into one union
  // type, and picture(country) below wouldn't compile.
  const steps = [
    [I18n.t("gm_c_how_it_works_title1"), gameCardsHowItWorks1],
    [I18n.t("gm_c_how_it_works_title2"), gameCardsHowItWorks2],
    [I18n.t("gm_c_how_it_works_title3"), gameCardsHowItWorks3],
  ] as const;
  // Index 0 and 2 are mirrored, so steps 1 and 3 start with the picture and step 2 starts with the
  // text. The text is also the key, so the three titles have to differ in each language.
  return steps.map(([text, picture], index) => (
    <View key={text} style={[styles.step, index % 2 === 0 && styles.mirrored]}>
      <platform.views.Gradient
        colors={[gameCardsCreamColor(), whiteColor(), gameCardsCreamColor()]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={fill}
      />
      <View style={styles.texts}>
        <View style={styles.circle}>
          <Text style={styles.number}>{index + 1}</Text>
        </View>
        <Text allowFontScaling style={styles.text}>
          {text}
        </Text>
      </View>
      <Image source={picture(country)} resizeMode="contain" style={styles.picture} />
    </View>
  ));
}

const styles = StyleSheet.create({
  step: { flexDirection: "row", alignItems: "center", paddingHorizontal: "$edgeSpacing" },
  mirrored: { flexDirection: "row-reverse" },
  texts: { flex: 1, alignItems: "center", gap: 12 },
  circle: {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 20,
    backgroundColor: "$whiteColor",
    boxShadow: "0 1px 6px rgba(90, 60, 0, 0.18)",
  },
  number: { fontSize: 18, fontWeight: "bold" },
  text: { textAlign: "center", fontSize: 15, lineHeight: 22, fontWeight: "600" },
  picture: { width: 169, height: 320 },
});
