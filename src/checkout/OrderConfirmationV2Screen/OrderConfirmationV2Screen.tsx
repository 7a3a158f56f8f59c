import { useEffect } from "react";
import { BackHandler, Linking, View } from "react-native";
import type { AddressData } from "../../address/AddressData";
import { OrderAddress } from "../../address/OrderAddress";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { EventEmitter } from "../../links/EventEmitter";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { isExternalUrl } from "../../utils/isExternalUrl";
import { present } from "../../utils/present";
import type { CheckoutV2OrderStatusData } from "../CheckoutSessionData";
import { CheckoutV2Shipment } from "../CheckoutV2Shipment";
import { styles } from "../styles";

export interface PostOrderInfoData {
  /** How to collect the order. */
  deliveryInstructions?: {
    title?: string;
    instructions?: readonly { iconUrl?: string; text?: string }[] | null;
    buttons?: readonly { text?: string; url?: string }[] | null;
  } | null;
}

export interface OrderConfirmationV2ScreenProps extends ScreenProps {
  placeOrderResponse?: CheckoutV2OrderStatusData;
  selectedAddress?: AddressData;
  orderNumber?: string;
  postOrderInfo?: PostOrderInfoData | null;
}

/** The order is placed: where it goes, and when. */
export const OrderConfirmationV2Screen: ScreenComponent = (props: OrderConfirmationV2ScreenProps) => {
  const { navigator, placeOrderResponse, selectedAddress = {}, postOrderInfo } = props;
  const { firstName, lastName, streetAddress, area, type } = selectedAddress;
  const instructions = type === "collection" ? postOrderInfo?.deliveryInstructions : undefined;

  const leave = async (link: string) => {
    await navigator.popToRoot();
    EventEmitter.handleDeepLink({ link, payload: "inAppDeepLink" });
  };
  useEffect(() => {
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
      void navigator
        .popToRoot()
        .then(() => EventEmitter.handleDeepLink({ link: "/", payload: "inAppDeepLink" }));
      return true;
    });
    return () => subscription.remove();
  }, [navigator]);

  return (
    <View style={styles.screen}>
      <ScrollView offsetHeader="statusbar" contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <Text accessibilityRole="header" style={styles.total}>
            {I18n.t("order_confirmation_title")}
          </Text>
          <Text style={styles.text}>{I18n.t("order_confirmation_message")}</Text>
        </View>
        <View style={styles.card}>
          <OrderAddress
            navigator={navigator}
            shippingAddress={{
              ...selectedAddress,
              name: [firstName, lastName].filter(Boolean).join(" "),
              address: [streetAddress, area].filter(Boolean).join(" - "),
            }}
          />
        </View>
        {instructions ? (
          <View style={styles.card}>
            <Text style={styles.title}>{instructions.title}</Text>
            {present(instructions.instructions).map(({ iconUrl, text }, index) => (
              <View key={index} style={styles.choice}>
                <Image source={{ uri: iconUrl }} style={styles.icon} />
                <Text style={[styles.text, styles.grow]}>{text}</Text>
              </View>
            ))}
            {present(instructions.buttons).map(({ text, url = "" }, index) => (
              <Button
                key={index}
                title={text}
                onPress={() => void (isExternalUrl(url) && Linking.openURL(url).catch(() => undefined))}
                textStyle={styles.link}
              />
            ))}
          </View>
        ) : null}
        <Text accessibilityRole="header" style={styles.heading}>
          {I18n.t("order_confirmation_shipments_header")}
        </Text>
        {present(placeOrderResponse?.shipments).map((shipment) => (
          <CheckoutV2Shipment key={shipment.id} shipment={shipment} />
        ))}
      </ScrollView>
      <View style={styles.actions}>
        <PrimaryButton
          addBorder
          title={I18n.t("order_confirmation_view_order")}
          onPress={() => void leave("zarn://www.zarn.example/account/orders")}
        />
        <PrimaryButton title={I18n.t("CONTINUE_SHOPPING")} onPress={() => void leave("/")} />
      </View>
    </View>
  );
};
OrderConfirmationV2Screen.options = () => ({ popGesture: false });
