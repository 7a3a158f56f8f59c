/*
 * Shows small bordered cards of restaurants side by side, with a logo, a name, the delivery time
 * and the cuisines. `OutletCarousel` supplies the outlets, the scrolling and the reporting; this
 * module adds the card and the press that opens the restaurant. A card takes 0.6 of the screen's
 * width, so a screen 390 wide gives cards of 234 and lets the next one show.
 */
import { View } from "react-native";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { I18n } from "../../../src/i18n/I18n";
import { joinWords } from "../../../src/i18n/joinWords";
import { isOutletOpen } from "../../../src/kit/FoodRestaurantBox";
import { Image } from "../../../src/kit/Image";
import { ImageCDN } from "../../../src/kit/ImageCDN";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { OutletCarousel } from "./OutletCarousel";
import { type Outlet, openOutlet } from "./OutletRow";

/**
 * Knows nothing of the row it stands in. The press comes from outside because opening the
 * restaurant also needs the row's inputs, which are passed on as its source.
 */
function Entry({ outlet, onPress }: { outlet: Outlet; onPress: () => void }) {
  // The logo goes first here, unlike in the ranking, where the banner does. Image key and image
  // type are chosen by the same test and must stay in step: an empty or missing logo key switches
  // both to the banner.
  const { logoImageKey, bannerImageKey, name, delivery, cuisines } = outlet;
  // A closed restaurant gets the closed line and no delivery time, even if one was sent. An open
  // one without a time gets neither, and its card simply has a line less.
  const isOpen = isOutletOpen(outlet);
  return (
    <Touchable accessibilityLabel={undefined} onPress={onPress} activeOpacity={0.8} style={styles.entry}>
      <ImageCDN
        imageKey={logoImageKey || bannerImageKey}
        type={logoImageKey ? "foodOutletLogo" : "foodOutletBanner"}
        resizeMode="cover"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        {isOpen ? null : <Text style={styles.line}>{I18n.t("food_closed")}</Text>}
        {isOpen && delivery?.time ? (
          <View style={styles.delivery}>
            <Image source={ThemeManager.icons.foodNoteRider()} style={styles.icon} />
            <Text style={styles.line}>
              <Text style={styles.time}>{delivery.time}</Text> {I18n.t("food_delivery_range_mins")}
            </Text>
          </View>
        ) : null}
        <Text style={styles.line} numberOfLines={1}>
          {joinWords(cuisines)}
        </Text>
      </View>
    </Touchable>
  );
}

/** Restaurants that the customer has ordered from. */
export const FoodReorderModule = (inputs: ModuleInputs) => (
  <OutletCarousel
    inputs={inputs}
    width={Math.round(0.6 * ThemeManager.metrics.screenWidth())}
    renderOutlet={(outlet) => <Entry outlet={outlet} onPress={() => openOutlet(inputs, outlet)} />}
  />
);

/**
 * `texts` takes the width left beside the picture of 57, which is what makes long names and
 * cuisine lists end in an ellipsis instead of widening the card.
 */
const styles = StyleSheet.create({
  entry: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    padding: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$foodBrightGray",
    backgroundColor: "$whiteColor",
  },
  picture: { width: 57, height: 57, borderRadius: 8, backgroundColor: "$foodLightGray" },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 14, fontWeight: "bold", color: "$foodChineseBlack" },
  delivery: { flexDirection: "row", alignItems: "center", gap: 4 },
  icon: { width: 14, height: 14, tintColor: "$foodSlateGray" },
  line: { fontSize: 12, color: "$foodSlateGray" },
  time: { fontSize: 12, fontWeight: "bold", color: "$foodChineseBlack" },
});
