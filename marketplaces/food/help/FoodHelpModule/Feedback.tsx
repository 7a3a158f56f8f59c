/*
 * Draws the closing page of a complaint, with picture and texts at the top and a button at the
 * bottom. The module's data supplies the words and their alignment, the window's height the size
 * of the panel. The button records the press and then goes back to the root of the navigation
 * stack.
 */
import { useWindowDimensions, View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import { UIManager } from "../../../../src/kit/UIManager";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { sheetStyles } from "../../menu/sheetStyles";
import type { FoodHelpModuleData } from "../FoodHelpPageData";

interface Props {
  data: FoodHelpModuleData;
  navigator: ScreenNavigator;
  screenCode?: string;
}

/**
 * Narrows unknown to string for the Image below. It looks for "http" anywhere in the string, so
 * null, a number or "smile" draws no picture.
 */
const isValidURL = (value: unknown): value is string => typeof value === "string" && value.includes("http");

/** What came of a complaint, over the whole screen, with the way home. */
export function Feedback({ data, navigator, screenCode }: Props) {
  // The panel fills what the header leaves: in a window of 800 with an offset of 90 it is at least
  // 710 high. Longer texts make it grow.
  const room = useWindowDimensions().height - UIManager.contentTopOffset("header");
  const { image_key: picture, title, text, displayDetails } = data;
  const goToHomeScreen = () => {
    AnalyticsZAT.track("help_cta_clicked", { screenCode, target: "orders" });
    void navigator.popToRoot();
  };
  // The texts turn round by themselves where the language runs from right to left.
  const { titleAlignment = "center", textAlignment = "center" } = displayDetails ?? {};
  return (
    <View style={[styles.panel, { minHeight: room }]}>
      <View style={styles.content}>
        {isValidURL(picture) ? <Image source={picture} resizeMode="contain" style={styles.picture} /> : null}
        <Text accessibilityRole="header" style={[styles.title, { textAlign: titleAlignment }]}>
          {title}
        </Text>
        <Text style={[styles.text, { textAlign: textAlignment }]}>{text}</Text>
      </View>
      <PrimaryButton title={I18n.t("food_home_label")} onPress={goToHomeScreen} style={sheetStyles.primary} />
    </View>
  );
}

/**
 * In the panel, space-between pushes the button to the lower end of that height; the gap of 24
 * keeps it off the text when there is no room to spare.
 */
const styles = StyleSheet.create({
  panel: {
    justifyContent: "space-between",
    gap: 24,
    paddingTop: 70,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 16",
  },
  content: { gap: 14 },
  picture: { alignSelf: "center", width: 180, height: 180 },
  title: { fontSize: 22, lineHeight: 28, fontWeight: "bold", color: "$foodChineseBlack" },
  text: { fontSize: 15, lineHeight: 21, color: "$foodSlateGray" },
});
