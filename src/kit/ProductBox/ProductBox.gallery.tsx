/*
 * Shows the product tile in the settings it is used in: grid, carousel, row, cards, wishlist, gift
 * card and another marketplace's offer. The sample records and the margin are settled once, when
 * the module loads, and each state draws from them with a navigator of its own. Most states go
 * through ProductBox, so the selected marketplace changes what they show; the wishlist names its
 * tile directly.
 */
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { Marketplace } from "../../marketplace/Marketplace";
import { ThemeManager } from "../../theme/ThemeManager";
import { outlet } from "../FoodRestaurantBox/FoodRestaurantBox.gallery";
import type { Story } from "../gallery";
import { galleryNavigator } from "../galleryNavigator";
import type { CatalogHit } from "./CatalogHit";
import type { GiftCardHit } from "./GiftCardHit";
import { ProductBox } from "./ProductBox";
import { ProductBoxVertical } from "./ProductBoxVertical";

/**
 * The record that the other two products are spread from: a field added here appears in them as
 * well unless they override it.
 */
const shoes: CatalogHit = {
  sku: "Z00001V",
  sku_config: "Z00001V",
  offer_code: "oz00001v",
  url: "running-shoes",
  brand: "Stride",
  name: "Running shoes with a soft sole, green",
  image_key: "Z00512V_1",
  price: 249,
  sale_price: 149.5,
  flags: ["fbz", "dartex", "quick_atc"],
  product_rating: { value: 4.6, count: 1280 },
  is_bestseller: true,
  estimated_delivery_date: "tomorrow",
};
/**
 * The null and the false undo what the spread brings along: without them the headphones would keep
 * the shoes' sale price of 149.5 and their bestseller mark.
 */
const headphones: CatalogHit = {
  ...shoes,
  sku: "Z00020V",
  sku_config: "Z00020V",
  offer_code: "oz00020v",
  image_key: "Z00067V_1",
  brand: "Halo",
  name: "Wireless headphones",
  price: 1299,
  sale_price: null,
  flags: ["marketplace"],
  is_bestseller: false,
  is_ad: true,
  discount_tag_title: "<b>10% off</b> with SAVE10",
  discount_tag_count: 2,
  estimated_delivery_date: "Thu, 4 Mar",
};
/**
 * An offer code of its own, but the shoes' sku and name, so neither of those tells the samples
 * apart.
 */
const soldOut: CatalogHit = { ...shoes, offer_code: "osold", is_buyable: false, is_bestseller: false };

/**
 * Nothing but the record marks it as a gift card: ProductBox gets no flag for it.
 */
const card: GiftCardHit = {
  title: { text: "Birthday card", fontColor: "#1D1E24", fontSize: 15, fontWeight: "700" },
  price: { label: "Worth", labelColor: "#656B7A", labelFontSize: 12, min: 50, max: 500 },
  images: [{ imageUrl: "https://cdn.zarn.example/emoji/1f381.webp" }],
  frame: { frameColor: "#1D1E24", frameWidth: 2, text: "Gift card", fontColor: "#FFFFFF", fontWeight: "600" },
  flags: [{ flag: "instant_delivery" }],
};

/**
 * Read at load, so a marketplace selected later does not move the margin.
 */
const { metrics } = ThemeManager;
const margin = Marketplace.isZarn() ? metrics.productBoxVerticalMargin() : metrics.productBoxMargin();

/** A listing's rows: what the tiles leave of the screen's width stands between and beside them. */
const Grid = ({ perRow, children }: { perRow?: number; children: ReactNode }) => {
  // On a screen of 390 with two tiles of 170 and a margin of 10, 40 is left and each side gets 20.
  // Tiles wider than the screen make the rest negative, which the padding below holds at 0.
  const count = perRow ?? metrics.productBoxNumPerRow();
  const rest = metrics.screenWidth() - count * metrics.productBoxVerticalWidth(perRow) - (count - 1) * margin;
  return (
    <View
      style={{
        flexDirection: "row",
        flexWrap: "wrap",
        columnGap: margin,
        rowGap: 24,
        paddingHorizontal: Math.max(0, rest / 2),
      }}
    >
      {children}
    </View>
  );
};
/**
 * For tiles that stand alone, without the side padding that Grid works out.
 */
const inset = { marginHorizontal: 16 };

/** In the food marketplace the hits are restaurants. */
const hits = Marketplace.isFood() ? [outlet] : [shoes, headphones, soldOut];

export default {
  title: "ProductBox",
  isWide: true,
  states: [
    {
      name: "In a grid",
      render: () => (
        <Grid>
          {hits.map((item, index) => (
            <ProductBox key={index} item={item} navigator={galleryNavigator()} />
          ))}
        </Grid>
      ),
    },
    {
      name: "In a carousel",
      // The width goes to the tile and the whole size to its picture, so that the two stay equally
      // wide.
      render: () => {
        const size = {
          width: metrics.productBoxCarouselImageWidth(),
          height: metrics.productBoxCarouselImageHeight(),
        };
        // The hits are repeated to make a row worth scrolling: three give six tiles, food's one
        // gives two. Their codes therefore repeat, and only the index can be the key.
        return (
          <ScrollView horizontal contentContainerStyle={{ gap: 10, paddingHorizontal: 16 }}>
            {[...hits, ...hits].map((item, index) => (
              <ProductBox
                key={index}
                item={item}
                navigator={galleryNavigator()}
                isCarousel
                style={{ width: size.width }}
                imageSizeStyle={size}
              />
            ))}
          </ScrollView>
        );
      },
    },
    {
      name: "In a row",
      // Both lists hold at least one hit, so the fallback only settles the type.
      render: () => (
        <ProductBox item={hits[0] ?? shoes} navigator={galleryNavigator()} horizontal style={inset} />
      ),
    },
    {
      name: "Cards, three in a row",
      // The count is given twice and has to agree: Grid reckons its padding from perRow, while
      // each tile is told numPerRow.
      render: () => (
        <Grid perRow={3}>
          {hits.map((item, index) => (
            <ProductBox key={index} item={item} navigator={galleryNavigator()} numPerRow={3} isCardStyle />
          ))}
        </Grid>
      ),
    },
    {
      name: "On a wishlist",
      // The vertical tile is used without ProductBox, so products are shown here in the food
      // marketplace too. Only the first has the cart button's flag and an options handler.
      render: () => (
        <Grid>
          <ProductBoxVertical
            item={{ ...shoes, show_wishlist_atc: true }}
            navigator={galleryNavigator()}
            isWishlist
            onOptionsPress={() => undefined}
          />
          <ProductBoxVertical item={headphones} navigator={galleryNavigator()} isWishlist />
        </Grid>
      ),
    },
    {
      name: "Gift card",
      // The empty onPress keeps a press from opening the gift cards' screen, and the width stands
      // in for a grid's.
      render: () => (
        <ProductBox
          item={card}
          navigator={galleryNavigator()}
          onPress={() => undefined}
          style={[inset, { width: 180 }]}
        />
      ),
    },
    {
      name: "Another marketplace",
      render: () => (
        <ProductBox
          isCrossMPBox
          navigator={galleryNavigator()}
          style={inset}
          item={{
            title: "Hungry?",
            marketplaceText: "zarn food",
            deliveryMessage: "At your door in <b>30 mins</b>",
            products: [{ image_key: "smoke-salt-burgers-1", title: "Burgers" }],
            buttonText: "Order now",
          }}
        />
      ),
    },
  ],
} satisfies Story;
