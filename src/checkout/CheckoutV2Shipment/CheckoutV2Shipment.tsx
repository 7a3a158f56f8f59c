import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { CheckoutService } from "../CheckoutService";
import type { DeliveryPromise, SessionShipment } from "../CheckoutSessionData";
import type { EditSession } from "../SessionEdits";
import { styles } from "../styles";

interface Props {
  shipment: SessionShipment;
  /** Without it the delivery is settled: there is nothing to choose. */
  onEdit?: EditSession;
}

/** A parcel: what is in it, and when it comes. */
export function CheckoutV2Shipment({ shipment, onEdit }: Props) {
  const { id, items, promises, mainCallout } = shipment;
  const { icons } = ThemeManager;
  const choose = ({ deliveryDate }: DeliveryPromise) => {
    AnalyticsZAT.track("shipping_click", { shipmentId: id, date: deliveryDate });
    onEdit?.(() => CheckoutService.setShipmentOption({ shipmentId: id, selectedDate: deliveryDate }));
  };
  return (
    <View style={styles.card}>
      <HtmlView value={mainCallout?.message} stylesheet={{ p: styles.title }} />
      {present(items).map(({ imageKey, quantity = 1, brand, title, unitPrice, isReturnable }, index) => (
        <View key={index} style={styles.choice}>
          <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.product} />
          <View style={styles.grow}>
            {brand ? (
              <Text numberOfLines={1} style={styles.note}>
                {brand}
              </Text>
            ) : null}
            <Text numberOfLines={1} style={styles.text}>
              {title}
            </Text>
            <View style={styles.row}>
              <Price price={unitPrice} style={styles.title} />
              {quantity > 1 ? <Text style={styles.note}>x {quantity}</Text> : null}
            </View>
            {isReturnable === false ? (
              <Text numberOfLines={1} style={styles.note}>
                {I18n.t("checkout_not_returnable")}
              </Text>
            ) : null}
          </View>
        </View>
      ))}
      {onEdit
        ? present(promises).map((promise) => (
            <Touchable
              key={promise.deliveryDate}
              accessibilityLabel={undefined}
              accessibilityRole="radio"
              aria-checked={Boolean(promise.isSelected)}
              disabled={promise.isSelected}
              onPress={() => choose(promise)}
              style={styles.choice}
            >
              <Image
                source={(promise.isSelected ? icons.radio2Checked : icons.radio2Unchecked)()}
                style={styles.icon}
              />
              <HtmlView value={promise.message} style={styles.grow} />
              <HtmlView value={promise.price} />
            </Touchable>
          ))
        : null}
    </View>
  );
}
