import { Platform, View } from "react-native";
import { platform } from "../../../../platform";
import { getImageUrl } from "../../../../src/device/getImageUrl";
import { shareAddress } from "../../../../src/device/shareAddress";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Slider } from "../../../../src/kit/Slider";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { shareLink } from "../../../../src/product/FavouriteAndShare/shareLink";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { presentTexts } from "../../../../src/utils/presentTexts";
import type { GroceryDeal, GroceryProductDetailData } from "../GroceryProductDetailData";
import { styles } from "./styles";

interface Props {
  item: GroceryProductDetailData;
  /** Of the chosen size. */
  deal?: GroceryDeal | null;
}

export function GroceryGallery({ item, deal }: Props) {
  const { ZoomableImage } = platform.views;
  const { icons, metrics } = ThemeManager;
  const keys = presentTexts(item.image_keys);
  const share = () => shareAddress(shareLink(`/product/${item.sku}/p/`), item.name ?? item.title);
  return (
    <View style={styles.gallery}>
      <Slider
        itemWidth={metrics.screenWidth()}
        shouldShowPageIndicator={keys.length > 1}
        views={keys.map((key, index) => (
          <View key={key} style={styles.slide}>
            <ZoomableImage
              source={{ uri: getImageUrl("pdp", { key }) }}
              minimumZoom={1}
              maximumZoom={3}
              accessibilityLabel={I18n.t("gallery_picture", { number: index + 1, count: keys.length })}
              style={styles.picture}
            />
          </View>
        ))}
      />
      {deal?.discount_percentage ? (
        <View style={styles.saleTag} pointerEvents="none">
          <Image source={icons.grocerySaleTag()} style={styles.saleTagPicture} />
          <Text style={styles.saleText}>{deal.discount_percentage}%</Text>
          <Text style={styles.saleText}>{I18n.t("grocery_off")}</Text>
        </View>
      ) : null}
      <Touchable accessibilityLabel={I18n.t("share")} onPress={share} style={styles.share}>
        <Image
          source={Platform.OS === "android" ? icons.groceryPDPShareAndroid() : icons.groceryPDPShare()}
          style={styles.shareIcon}
        />
      </Touchable>
    </View>
  );
}
