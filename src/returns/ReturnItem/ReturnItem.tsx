import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { OrderItem } from "../../orders/OrderItem";
import { ReturnItemStatuses } from "../../store/statuses";
import { ThemeManager } from "../../theme/ThemeManager";
import { explanationOf } from "../explanationOf";
import type { ReturnItemData } from "../ReturnData";
import { styles } from "./styles";

interface Props {
  item: ReturnItemData;
  showStatusInfo: () => void;
  showDetails: () => void;
  /** Undefined as long as there is no parcel. */
  trackShipment: (() => void) | undefined;
}

const looks: Record<string, readonly [box: object, text: object]> = {
  [ReturnItemStatuses.DECLINED]: [styles.declined, styles.declinedText],
  [ReturnItemStatuses.APPROVED]: [styles.approved, styles.approvedText],
  [ReturnItemStatuses.CANCELLED]: [styles.cancelled, styles.cancelledText],
};

/** A product on its way back, among others of the same return. */
export function ReturnItem({ item, showStatusInfo, showDetails, trackShipment }: Props) {
  const { productDetails, status, reason } = item;
  const [box, text] = looks[status?.code ?? ""] ?? [styles.submitted, styles.submittedText];
  return (
    <View style={styles.card}>
      {productDetails ? (
        <OrderItem item={productDetails} isClickable={false} showQuantity={false} style={styles.product} />
      ) : null}
      <Touchable accessibilityLabel={undefined} onPress={showStatusInfo} style={[styles.status, box]}>
        <Text style={[styles.statusText, text]}>{status?.displayName}</Text>
        <Image source={ThemeManager.icons.returnStatusInfo()} style={styles.icon} />
      </Touchable>
      {status?.code === ReturnItemStatuses.DECLINED ? (
        <View style={styles.rejection}>
          <HtmlView value={explanationOf(status)} stylesheet={{ p: styles.rejectionText }} />
          <Touchable accessibilityLabel={undefined} onPress={showDetails}>
            <Text style={styles.link}>{I18n.t("return_more_details")}</Text>
          </Touchable>
        </View>
      ) : null}
      {reason ? (
        <Text>
          <Text style={styles.bold}>{I18n.t("return_reason")}</Text> {reason}
        </Text>
      ) : null}
      {trackShipment ? (
        <Button
          title={I18n.t("return_track_shipment")}
          onPress={trackShipment}
          style={styles.tracking}
          textStyle={styles.trackingText}
        />
      ) : null}
    </View>
  );
}
