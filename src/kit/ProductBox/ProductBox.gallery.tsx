import { ScrollView, View } from "react-native";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import type { Story } from "../gallery";
import type { CatalogHit } from "./CatalogHit";
import type { GiftCardHit } from "./GiftCardHit";
import { ProductBox } from "./ProductBox";
import { ProductBoxVertical } from "./ProductBoxVertical";

const nothing = async () => undefined;
const silent = { remove: () => undefined };
const navigator: ScreenNavigator = {
  componentId: "gallery",
  isTabScreen: () => false,
  push: nothing,
  showModal: nothing,
  showOverlay: nothing,
  dismissModal: nothing,
  dismissOverlay: nothing,
  pop: nothing,
  popToRoot: nothing,
  resetTo: nothing,
  switchToTab: () => undefined,
  screenIsCurrentlyVisible: () => true,
  screenHeader: () => "none",
  onAppear: () => silent,
  onDisappear: () => silent,
};

const shoes: CatalogHit = {
  sku: "Z00001V",
  sku_config: "Z00001V",
  offer_code: "oz00001v",
  url: "running-shoes",
  brand: "Stride",
  name: "Running shoes with a soft sole, light blue",
  image_key: "Z00001V_1",
  price: 249,
  sale_price: 149.5,
  flags: ["fbz", "dartex", "quick_atc"],
  product_rating: { value: 4.6, count: 1280 },
  is_bestseller: true,
  estimated_delivery_date: "tomorrow",
};
const lamp: CatalogHit = {
  ...shoes,
  sku: "Z00020V",
  sku_config: "Z00020V",
  offer_code: "oz00020v",
  image_key: "Z00020V_1",
  brand: "Halo",
  name: "Desk lamp",
  price: 1299,
  sale_price: null,
  flags: ["marketplace"],
  is_bestseller: false,
  is_ad: true,
  discount_tag_title: "<b>10% off</b> with SAVE10",
  discount_tag_count: 2,
  estimated_delivery_date: "Thu, 4 Mar",
};
const soldOut: CatalogHit = { ...shoes, offer_code: "osold", is_buyable: false, is_bestseller: false };

const card: GiftCardHit = {
  title: { text: "Birthday card", fontColor: "#1D1E24", fontSize: 15, fontWeight: "700" },
  price: { label: "Worth", labelColor: "#656B7A", labelFontSize: 12, min: 50, max: 500 },
  images: [{ imageUrl: "https://cdn.zarn.example/p/Z00003V_1.webp" }],
  frame: { frameColor: "#1D1E24", frameWidth: 2, text: "Gift card", fontColor: "#FFFFFF", fontWeight: "600" },
  flags: [{ flag: "instant_delivery" }],
};

const gap = { margin: 6 };

export default {
  title: "ProductBox",
  states: [
    {
      name: "In a grid",
      render: () => (
        <View style={{ flexDirection: "row", flexWrap: "wrap" }}>
          {[shoes, lamp, soldOut].map((item) => (
            <ProductBox key={item.offer_code} item={item} navigator={navigator} style={gap} />
          ))}
        </View>
      ),
    },
    {
      name: "In a carousel",
      render: () => {
        const { metrics } = ThemeManager;
        const size = {
          width: metrics.productBoxCarouselImageWidth(),
          height: metrics.productBoxCarouselImageHeight(),
        };
        return (
          <ScrollView horizontal contentContainerStyle={{ gap: 10 }}>
            {[shoes, lamp, soldOut, { ...lamp, offer_code: "o4" }].map((item) => (
              <ProductBox
                key={item.offer_code}
                item={item}
                navigator={navigator}
                isCarousel
                style={{ width: size.width }}
                imageSizeStyle={size}
              />
            ))}
          </ScrollView>
        );
      },
    },
    { name: "In a row", render: () => <ProductBox item={shoes} navigator={navigator} horizontal /> },
    {
      name: "On a wishlist",
      render: () => (
        <View style={{ flexDirection: "row" }}>
          <ProductBoxVertical
            item={{ ...shoes, show_wishlist_atc: true }}
            navigator={navigator}
            isWishlist
            onOptionsPress={() => undefined}
            style={gap}
          />
          <ProductBoxVertical item={lamp} navigator={navigator} isWishlist style={gap} />
        </View>
      ),
    },
    {
      name: "Gift card",
      render: () => (
        <ProductBox item={card} navigator={navigator} onPress={() => undefined} style={{ width: 180 }} />
      ),
    },
    {
      name: "Another marketplace",
      render: () => (
        <ProductBox
          isCrossMPBox
          navigator={navigator}
          item={{
            title: "Hungry?",
            marketplaceText: "zarn food",
            deliveryMessage: "At your door in <b>30 mins</b>",
            products: [{ image_key: "Z00005V_1", title: "Burgers" }],
            buttonText: "Order now",
          }}
        />
      ),
    },
  ],
} satisfies Story;
