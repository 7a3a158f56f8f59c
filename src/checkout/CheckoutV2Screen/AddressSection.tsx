import { View } from "react-native";
import type { AddressData } from "../../address/AddressData";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { AddressTabType } from "../../store/statuses";
import { ThemeManager } from "../../theme/ThemeManager";
import { CheckoutService } from "../CheckoutService";
import type { CheckoutSessionData } from "../CheckoutSessionData";
import type { EditSession } from "../SessionEdits";
import { styles } from "../styles";

interface Props {
  session: CheckoutSessionData | undefined;
  address: AddressData;
  onEdit: EditSession;
  onOpenAddresses: (tab: number) => void;
}

/** Where the order goes, and how it is handed over. */
export function AddressSection({ session, address, onEdit, onOpenAddresses }: Props) {
  const { ADDRESSES, COLLECTION } = AddressTabType;
  const isCollected = address.type === "collection";
  const isLocker = isCollected && address.collectionType === "locker";
  const title = isCollected ? I18n.t(isLocker ? "collection_point" : "pickup_point") : I18n.t("address");
  const place = [address.streetAddress, address.area].filter(Boolean).join(" ");
  const { icons } = ThemeManager;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {session?.showLockers || session?.showCollectionPoints ? (
          <Button
            title={I18n.t(isCollected ? "checkout_switch_to_address" : "checkout_switch_to_collection")}
            onPress={() => onOpenAddresses(isCollected ? ADDRESSES : COLLECTION)}
            textStyle={styles.link}
          />
        ) : null}
      </View>
      <Touchable
        testID="checkout_address_button"
        accessibilityLabel={undefined}
        onPress={() => onOpenAddresses(isCollected ? COLLECTION : ADDRESSES)}
        style={styles.choice}
      >
        <View style={styles.grow}>
          <Text style={styles.note}>{I18n.t(isCollected ? "drop_at" : "deliver_to")}</Text>
          <Text numberOfLines={1} style={styles.text}>
            {place}
          </Text>
        </View>
        <Image source={icons.arrowRight()} style={styles.icon} />
      </Touchable>
      {Object.entries(session?.deliveryOptions ?? {}).map(([code, option]) => {
        if (!option) return null;
        const isActive = option.status === "active";
        const toggle = () => {
          AnalyticsZAT.track("delivery_click", { code, status: !isActive });
          onEdit(() => CheckoutService.setDeliveryOption({ code, active: !isActive }));
        };
        return (
          <Touchable
            key={code}
            accessibilityLabel={undefined}
            accessibilityRole="checkbox"
            aria-checked={isActive}
            disabled={option.status === "disabled"}
            onPress={toggle}
            style={[styles.choice, option.status === "disabled" && styles.dimmed]}
          >
            <Image
              source={(isActive ? icons.checkboxChecked : icons.checkboxUnchecked)()}
              style={styles.icon}
            />
            <Text style={styles.text}>{option.message}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}
