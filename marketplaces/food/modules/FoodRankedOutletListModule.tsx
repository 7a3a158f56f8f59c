/*
 * Lists restaurants vertically with their rank drawn large on the picture. The module reports the
 * outlets when the row comes into the screen, then draws a `RankedOutlet` for those that have a
 * code. That row builds on `Picture` for the ranked image and `Fact` for the icon lines, and hands
 * its press back to the module, which opens the restaurant with the row as its source.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { ModuleWrapper } from "../../../src/cms/ModuleWrapper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { I18n } from "../../../src/i18n/I18n";
import { joinWords } from "../../../src/i18n/joinWords";
import { isOutletOpen } from "../../../src/kit/FoodRestaurantBox";
import { Image, type ImageSource } from "../../../src/kit/Image";
import { ImageCDN } from "../../../src/kit/ImageCDN";
import { Rating } from "../../../src/kit/ProductBox/parts";
import { Text } from "../../../src/kit/Text";
import { About, Touchable } from "../../../src/kit/Touchable";
import { fill } from "../../../src/theme/fill";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { toAmount } from "../../../src/utils/toAmount";
import { FoodBadges } from "../FoodBadges";
import { FoodFavorite } from "../FoodFavorite";
import { type Outlet, type OutletRow, openOutlet, trackOutlet } from "./OutletRow";

/**
 * The heart is placed from this too: it starts at 96 - 38 = 58 from the row's start, which keeps
 * it over the picture's upper end corner. Changing the size moves both.
 */
const PICTURE = 96;

/**
 * Without text the icon goes as well, so callers can pass an undefined or empty text instead of
 * testing first. `isGood` colours icon and text together.
 */
const Fact = ({ icon, text, isGood }: { icon: ImageSource; text?: string; isGood?: boolean }) =>
  text ? (
    <View style={styles.fact}>
      <Image source={icon} style={[styles.icon, isGood && styles.goodIcon]} />
      <Text style={[styles.factText, isGood && styles.good]} numberOfLines={1}>
        {text}
      </Text>
    </View>
  ) : null;

/** The picture with the restaurant's place in the ranking. */
function Picture({ outlet, rank }: { outlet: Outlet; rank: number }) {
  // Read while drawing, not at import, so the platform's views need not be set up when this module
  // loads. The gradient lies between image and number and darkens downwards, which keeps the white
  // rank readable on a bright picture.
  const { Gradient } = platform.views;
  return (
    <View style={styles.picture}>
      <ImageCDN
        imageKey={outlet.bannerImageKey ?? outlet.logoImageKey}
        type="foodOutletBanner"
        resizeMode="cover"
        style={fill}
      />
      <Gradient colors={["rgba(23, 24, 29, 0)", "rgba(23, 24, 29, 0.7)"]} style={fill} />
      <Text style={styles.rank}>{rank}</Text>
    </View>
  );
}

/**
 * The favourite button is a sibling of the touchable, not a child, and comes after it so that it
 * lies on top. A tap on the heart therefore does not also open the restaurant.
 */
function RankedOutlet({ outlet, rank, onPress }: { outlet: Outlet; rank: number; onPress: () => void }) {
  // A non-empty `tag` takes the place of the cuisines and brings its own style. In the same way
  // `vipMsg` goes before the delivery's tag. A missing or zero `ratingScore` passes no rating at
  // all rather than a rating of 0.
  const { name, badges, cuisines, tag, ratingScore, ratingCount, delivery, isVip, vipMsg } = outlet;
  const { icons } = ThemeManager;
  // Decides two things below: a closed restaurant shows the closed text where the delivery time
  // would be, and loses its delivery line entirely.
  const isOpen = isOutletOpen(outlet);
  // Stays undefined without a time, so that `Fact` draws nothing instead of a unit without a
  // number. A time of "20-30" gives "20-30" followed by the translated unit.
  const time = delivery?.time ? `${delivery.time} ${I18n.t("food_delivery_range_mins")}` : undefined;
  return (
    <View>
      <Touchable accessibilityLabel={undefined} onPress={onPress} activeOpacity={0.8} style={styles.outlet}>
        <Picture outlet={outlet} rank={rank} />
        <View style={styles.texts}>
          <View style={styles.title}>
            <Text style={styles.name} numberOfLines={1}>
              {name}
            </Text>
            <FoodBadges badges={badges} />
          </View>
          <Text style={[styles.line, tag ? styles.tag : null]} numberOfLines={1}>
            {tag || joinWords(cuisines)}
          </Text>
          <View style={styles.facts}>
            <Rating rating={ratingScore ? { value: ratingScore, count: ratingCount } : undefined} />
            <Fact icon={icons.orderDetailClock()} text={isOpen ? time : I18n.t("food_closed")} />
          </View>
          {isOpen ? (
            <Fact
              icon={icons.foodNoteRider()}
              text={vipMsg || delivery?.tag}
              isGood={isVip || toAmount(delivery?.fee) === 0}
            />
          ) : null}
        </View>
      </Touchable>
      <About value={outlet.name}>
        <FoodFavorite {...outlet} hitSlop={6} style={styles.heart} />
      </About>
    </View>
  );
}

/** The best restaurants, from the first place down. */
export function FoodRankedOutletListModule(inputs: ModuleInputs) {
  // The rank is the place in the received list plus one, counted before entries without a code are
  // passed over. With the second of three lacking a code, the others show 1 and 3. Codes also
  // serve as React keys, so they have to be unique within the row.
  const { item, navigator, canonicalUrl, isHomeScreen, isInScreenBounds } = inputs;
  const { outlets = [] }: OutletRow = item;
  // The list is not virtualised, so the whole ranking is reported at once when the row comes into
  // view. Running again after a change or a return is harmless, as `trackOutlet` remembers the row
  // and position it has already reported.
  useEffect(() => {
    if (!isInScreenBounds) return;
    for (const [index, outlet] of outlets.entries()) {
      trackOutlet({ item, canonicalUrl, isHomeScreen }, outlet, index);
    }
  }, [item, outlets, canonicalUrl, isHomeScreen, isInScreenBounds]);

  // Has to stay below the effect: React needs the same hooks in the same order on every render,
  // including one with an empty list.
  if (outlets.length === 0) return null;
  return (
    <ModuleWrapper
      item={item}
      navigator={navigator}
      canonicalUrl={canonicalUrl}
      isHomeScreen={isHomeScreen}
      margin={{ bottom: 10 }}
    >
      <View style={styles.list}>
        {outlets.map((outlet, index) =>
          outlet.outletCode ? (
            <RankedOutlet
              key={outlet.outletCode}
              outlet={outlet}
              rank={index + 1}
              onPress={() => openOutlet(inputs, outlet)}
            />
          ) : null,
        )}
      </View>
    </ModuleWrapper>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10, paddingHorizontal: "$edgeSpacing" },
  outlet: { flexDirection: "row", alignItems: "center", gap: 12 },
  picture: {
    width: PICTURE,
    height: PICTURE,
    overflow: "hidden",
    borderRadius: 12,
    backgroundColor: "$foodLightGray",
  },
  heart: { position: "absolute", top: 0, start: PICTURE - 38 },
  rank: {
    position: "absolute",
    bottom: 0,
    start: 10,
    fontSize: 40,
    lineHeight: 46,
    fontWeight: "bold",
    color: "$whiteColor",
  },
  texts: { flex: 1, gap: 3 },
  title: { flexDirection: "row", alignItems: "center", gap: 6 },
  name: { flexShrink: 1, fontSize: "$appFontBody", fontWeight: "700", color: "$foodChineseBlack" },
  line: { fontSize: 13, color: "$foodSlateGray" },
  tag: { fontWeight: "600", color: "$accentColor" },
  facts: { flexDirection: "row", alignItems: "center", gap: 12 },
  fact: { flexDirection: "row", alignItems: "center", gap: 4 },
  icon: { width: 14, height: 14, tintColor: "$foodSlateGray" },
  factText: { fontSize: 12, color: "$foodSlateGray" },
  goodIcon: { tintColor: "$foodGreen" },
  good: { fontWeight: "600", color: "$foodGreen" },
});
