/*
 * Lists the review entries of an order as rows, each of which opens the review for its key;
 * without entries it renders nothing.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { LinkRow } from "../LinkRow";
import type { OrderTrackingData } from "../OrderData";
import { openReview } from "../openReview";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  order: OrderTrackingData;
}

/** What the customer can say about the order once it has come. */
export function Reviews({ navigator, order }: Props) {
  const entries = present(order.reviews?.entries);
  if (entries.length === 0) return null;
  const { reviewSellerYellow, reviewProductYellow, reviewDeliveryYellow } = ThemeManager.icons;
  // Holds the icon functions uncalled, so that only those of the listed entries run. A key outside
  // these three finds none, and its row gets an undefined icon.
  const icons = new Map([
    ["seller", reviewSellerYellow],
    ["product", reviewProductYellow],
    ["delivery", reviewDeliveryYellow],
  ]);
  // Shared by all rows. A row's React key adds the index, so two entries with the key product
  // become "product 0" and "product 1" and don't clash.
  const entry = { orderNumber: order.orderNr ?? "", reviewEntryPoint: "orderdetail" };
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t("share_your_shopping_experience")}
      </Text>
      {entries.map(({ key = "", title, desc }, index) => (
        <LinkRow
          key={`${key} ${index}`}
          icon={icons.get(key)?.()}
          title={title}
          description={desc}
          onPress={() => openReview(navigator, key, entry, order.item)}
        />
      ))}
    </View>
  );
}
