/*
 * Draws one claimed item with its status, order and type of claim. Serial number, shop and reason
 * appear only if they are there, each together with its label, so no label is left without a
 * value. The link below the reason opens an overlay that also shows the customer's note.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import type { ClaimedItem } from "../ClaimData";
import { styles } from "./styles";

/**
 * Comes from a claim's list of items; apart from itemId each of the item's fields may be missing.
 */
interface Props {
  item: ClaimedItem;
  navigator: ScreenNavigator;
}

export function ClaimedItemRow({ item, navigator }: Props) {
  // The order number falls back to an empty string because its line is drawn in any case, unlike
  // that of the serial number.
  const { imageKey, claimStatus, title, orderNr = "", serialNumber, storeName, reason, note } = item;
  // Reached only through the link, which exists only with a reason: an item that has a note but no
  // reason shows neither. The overlay gets the two values and not the item.
  const showReason = () =>
    void navigator.showOverlay({
      screen: "zarn.ClaimsReasonInfoScreen",
      passProps: { reason, note },
    });
  return (
    <View style={styles.item}>
      <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.picture} />
      <View style={styles.details}>
        <Text>
          {I18n.t("claim_request_status")} <Text style={styles.bold}>{claimStatus}</Text>
        </Text>
        <Text numberOfLines={1}>{title}</Text>
        <Text style={styles.secondary}>
          {I18n.t("claim_order_number")} {leftToRight(orderNr)}
        </Text>
        {serialNumber ? (
          <Text style={styles.bold}>
            {I18n.t("claim_imie")} {leftToRight(serialNumber)}
          </Text>
        ) : null}
        {storeName ? (
          <Text style={styles.secondary}>
            {I18n.t("sold_by")} {storeName}
          </Text>
        ) : null}
        {reason ? (
          <>
            <Text style={styles.bold}>{I18n.t("claim_reason")}</Text>
            <Text>{reason}</Text>
            <Touchable accessibilityLabel={undefined} onPress={showReason} style={styles.more}>
              <Text style={styles.link}>{I18n.t("claims_more_details")}</Text>
            </Touchable>
          </>
        ) : null}
        <View style={styles.type}>
          <Image source={ThemeManager.icons.claimType()} style={styles.typeIcon} />
          <Text style={styles.bold}>{item.claimTitle}</Text>
        </View>
      </View>
    </View>
  );
}
