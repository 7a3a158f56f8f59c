import { View } from "react-native";
import { I18n } from "../i18n/I18n";
import { ImageCDN } from "../kit/ImageCDN";
import { Price } from "../kit/Price";
import { ProductFlag } from "../kit/ProductFlag";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";
import type { ReturnProduct } from "./ReturnData";

interface Props {
  productDetails: ReturnProduct | undefined;
}

/** What goes back. */
export function ReturnProductDetails({ productDetails = {} }: Props) {
  const { imageKey, title, storeName, flags, unitPrice } = productDetails;
  return (
    <View style={styles.row}>
      <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.picture} />
      <View style={styles.details}>
        <View style={styles.line}>
          <Text numberOfLines={3} style={styles.title}>
            {title}
          </Text>
          {unitPrice === undefined ? null : <Price price={unitPrice} style={styles.price} />}
        </View>
        <View style={styles.line}>
          {storeName ? (
            <Text style={styles.seller}>
              {I18n.t("sold_by")} <Text style={styles.store}>{storeName}</Text>
            </Text>
          ) : null}
          <View style={styles.flags}>
            <ProductFlag flags={flags} />
          </View>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    gap: 12,
    padding: "$edgeSpacing",
    borderTopWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  picture: { width: 49, height: 65 },
  details: { flex: 1, gap: 8 },
  line: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
  title: { flex: 1, fontSize: 14, lineHeight: 20 },
  price: { fontSize: 14, fontWeight: "700" },
  seller: { flexShrink: 1, fontSize: 13, color: "$steelColor" },
  store: { fontWeight: "600", color: "$steelColor" },
  flags: { marginStart: "auto" },
});
