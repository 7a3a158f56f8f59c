/*
 * Draws a horizontal row of equally wide cards, one for each product, with a picture, up to two
 * lines of title and a price where there is one. The data object serves to keep the row's place,
 * while the products come separately and may be empty. A press hands the product to openHit
 * together with the page's context and navigator.
 */
import { memo } from "react";
import { View } from "react-native";
import { ImageCDN } from "../../../kit/ImageCDN";
import { OptimizedFlatList } from "../../../kit/OptimizedFlatList";
import { Price } from "../../../kit/Price";
import type { CatalogHit, ParentContext } from "../../../kit/ProductBox";
import { openHit } from "../../../kit/ProductBox/openHit";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { fill } from "../../../theme/fill";
import { StyleSheet } from "../../../theme/StyleSheet";
import { currentPrice } from "../../../utils/currentPrice";
import type { CmsModuleItem } from "../../CmsPage";
import { EmptyRow } from "../../ModuleWrapper";
import { useKeptPlace } from "../../useKeptPlace";

interface ItemCarouselModuleProps {
  data: CmsModuleItem;
  products: readonly CatalogHit[];
  /**
   * Goes to openHit under the name analytics, unlike the two props below, which travel there under
   * their own names in the rest object.
   */
  analyticsData?: object;
  parentContext?: ParentContext;
  navigator: ScreenNavigator;
}

/**
 * The list's first estimate of an item is this plus the margin of 8, so 156; the two must change
 * together. The picture gets what the border and its own margins leave, 148 - 2 - 16 = 130, and is
 * as high as it is wide.
 */
const CARD_WIDTH = 148;

/** Products as plain cards: what it is and what it costs. */
export const ItemCarouselModule = memo(function ItemCarouselModule({
  data,
  products,
  analyticsData,
  ...page
}: ItemCarouselModuleProps) {
  // Has to stay above the return for an empty list, since React needs the same hooks on each
  // render and products may arrive later.
  const place = useKeptPlace(data);
  if (products.length === 0) return <EmptyRow />;
  return (
    <OptimizedFlatList
      {...place}
      horizontal
      data={products}
      showsHorizontalScrollIndicator={false}
      initialItemWidth={CARD_WIDTH + 8}
      contentContainerStyle={styles.row}
      renderItem={({ item }) => (
        <Touchable
          accessibilityLabel={undefined}
          onPress={() => void openHit({ ...page, item, analytics: analyticsData })}
          activeOpacity={0.8}
          style={styles.card}
        >
          <View style={styles.picture}>
            <ImageCDN imageKey={item.image_key} style={styles.photo} resizeMode="cover" />
            <View style={styles.tint} />
          </View>
          <View style={styles.facts}>
            <Text style={styles.title} numberOfLines={2}>
              {item.title ?? item.name}
            </Text>
            {item.price === undefined ? null : (
              <Price price={currentPrice(item.price, item.sale_price)} isCompact style={styles.description} />
            )}
          </View>
        </Touchable>
      )}
    />
  );
});

/**
 * The title's minimum height of 40 is two lines of 20, so a short title takes as much room as a
 * long one and the prices stay level across the row.
 */
const styles = StyleSheet.create({
  // The last card brings its own gap.
  row: { paddingStart: "$edgeSpacing", paddingEnd: "$edgeSpacing - 8" },
  card: {
    width: CARD_WIDTH,
    marginEnd: 8,
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  picture: { margin: 8, aspectRatio: 1 },
  photo: { width: "100%", height: "100%" },
  tint: { ...fill, backgroundColor: "rgba(0, 0, 0, 0.02)" },
  facts: { alignItems: "center", padding: 5 },
  title: { minHeight: 40, fontSize: 14, lineHeight: 20, fontWeight: "600", textAlign: "center" },
  description: { fontSize: 14, color: "$grayColor" },
});
