/*
 * Draws the pictures of a grocery with two things laid over them: a discount tag and a share
 * button. The pictures and the shared address come from the product, the discount from the size
 * chosen in the sheet, so a change of size touches the tag alone.
 */
import { Platform, View } from "react-native";
import { shareAddress } from "../../../../src/device/shareAddress";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { hitPath } from "../../../../src/kit/ProductBox/hitPath";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { shareLink } from "../../../../src/product/FavouriteAndShare/shareLink";
import { ZoomableSlides } from "../../../../src/product/Gallery/ZoomableSlides";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { GroceryDeal, GroceryProductDetailData } from "../GroceryProductDetailData";
import { styles } from "./styles";

interface Props {
  item: GroceryProductDetailData;
  /** Of the chosen size. */
  deal?: GroceryDeal | null;
}

/**
 * A discount that is missing or 0 draws no tag, so "0%" does not appear. The tag takes no touches,
 * which lets a swipe that begins on it reach the slides.
 */
export function GroceryGallery({ item, deal }: Props) {
  const { icons } = ThemeManager;
  // Built from the sku alone: the chosen size is not part of the address.
  const share = () => shareAddress(shareLink(`${hitPath({ sku: item.sku })}/`), item.name ?? item.title);
  return (
    <View style={styles.gallery}>
      <ZoomableSlides imageKeys={item.image_keys} />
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
