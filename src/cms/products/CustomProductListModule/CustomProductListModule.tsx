/*
 * Draws products as a wrapping grid of cards with picture, title, price and an optional tag.
 * Nothing is fetched here, since the items carry all that is shown. A press sends the item and its
 * link to `ModuleHelper.handlePress`, and a missing or empty list gives an `EmptyRow`.
 */
import { memo } from "react";
import { I18nManager, View } from "react-native";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";
import type { Frame, TrackingRecord } from "../../CmsPage";
import { DealPrice } from "../../deals/DealPrice";
import { ModuleHelper } from "../../ModuleHelper";
import { EmptyRow } from "../../ModuleWrapper";
import type { LinkContext } from "../../moduleTable";

/** It brings its own facts. */
export interface HeroProduct {
  /**
   * Serves as the React key, so it must be unique within the list; duplicates can make cards
   * repeat or go missing when the list changes.
   */
  sku: string;
  title: string;
  imageUrl: string;
  linkUrl: string;
  /** Before the offer; absent when there is none. */
  originalPrice?: number;
  unitPrice: number;
  /**
   * Its colours come after the style sheet's entries in the style arrays, and the later entry
   * wins.
   */
  tag?: { text: string; bgColor: string; textColor: string };
  gapt?: TrackingRecord;
}

export interface HeroProductList extends Frame {
  items?: readonly HeroProduct[];
}

/**
 * Takes the items without the row that holds them. `memo` compares the list by identity, so a
 * changed list must be a new array.
 */
interface CustomProductListModuleProps extends LinkContext {
  items?: readonly HeroProduct[];
}

/** Small cards, two to a row, each with its picture beside its price. */
export const CustomProductListModule = memo(function CustomProductListModule({
  items = [],
  ...page
}: CustomProductListModuleProps) {
  if (items.length === 0) return <EmptyRow />;
  // Even indexes begin a pair and bring the 12 points between its two cards: of five items these
  // are 0, 2 and 4. The rule holds only while there are two to a row.
  return (
    <View style={styles.grid}>
      {items.map((item, index) => (
        <Touchable
          key={item.sku}
          accessibilityLabel={undefined}
          onPress={() => ModuleHelper.handlePress({ ...page, item, linkUrl: item.linkUrl })}
          activeOpacity={0.8}
          style={[styles.card, index % 2 === 0 && styles.besideNext]}
        >
          <Image source={{ uri: item.imageUrl }} style={styles.picture} resizeMode="cover" />
          <View style={styles.facts}>
            <View style={styles.titleArea}>
              <Text style={styles.title} numberOfLines={2}>
                {item.title}
              </Text>
            </View>
            <DealPrice
              originalPrice={item.originalPrice}
              price={item.unitPrice}
              lineColor="#E11324"
              originalPriceStyle={styles.price}
              priceStyle={styles.price}
            />
          </View>
          {item.tag ? (
            <View style={[styles.tag, { backgroundColor: item.tag.bgColor }]}>
              <Text style={[styles.tagText, { color: item.tag.textColor }]} numberOfLines={1}>
                {item.tag.text}
              </Text>
            </View>
          ) : null}
        </Touchable>
      ))}
    </View>
  );
});

/**
 * The title area has a fixed height, left to right 32 for two lines of 16, and its text sits at
 * the bottom, so prices line up beside short and long titles alike. The tag lies outside the flow;
 * the top margins of picture and facts keep room for it, and the card's hidden overflow cuts it to
 * the rounded corner.
 */
const styles = StyleSheet.create({
  // The first row's own spacing is taken back.
  grid: { flexDirection: "row", flexWrap: "wrap", marginTop: -12, marginHorizontal: "$staticPagePadding" },
  card: {
    flexDirection: "row",
    width: "$productBoxListModuleWidth - 2",
    // Never three to a row, whatever the marketplace does with its tiles.
    minWidth: "45%",
    marginTop: 12,
    padding: 8,
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  besideNext: { marginEnd: 12 },
  picture: { width: 56, height: 56, marginTop: () => (I18nManager.isRTL ? 15 : 13) },
  facts: { flex: 1, marginTop: 16, marginStart: 6 },
  titleArea: { height: () => (I18nManager.isRTL ? 40 : 32), justifyContent: "flex-end" },
  title: { fontSize: 12, lineHeight: 16 },
  price: { fontSize: 12, fontWeight: "bold" },
  tag: {
    position: "absolute",
    top: 0,
    start: 0,
    end: 30,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderBottomEndRadius: 12,
  },
  tagText: { fontSize: "$appFontFootnote", fontWeight: "bold" },
});
