import { useEffect, useEffectEvent, useState } from "react";
import { AppState, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import type { AddressData } from "../../../../src/address/AddressData";
import { LocationProviderV2 } from "../../../../src/address/LocationProviderV2";
import { type LatLng, MapUtil } from "../../../../src/address/MapUtil";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

interface FoodFarAwayTooltipProps {
  selectedAddress?: AddressData;
  /** Told after each new look at where the device is. */
  onAlertVisibilityChange?: (isFar: boolean) => void;
  onPress?: () => void;
  /** In place of the usual words. */
  customText?: string;
  showArrow?: boolean;
  /** The edge that the pointer sits on. */
  arrowDirection?: "bottom" | "top";
  wrapperStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Where the device is, asked anew whenever the app comes to the front. */
function useDeviceLocation(): LatLng | undefined {
  const [location, setLocation] = useState<LatLng>();
  useEffect(() => {
    let isMounted = true;
    const locate = async () => {
      const position = await LocationProviderV2.getCurrentPosition({ maximumAge: 1000 }).catch(
        () => undefined,
      );
      if (!isMounted) return;
      setLocation(position && { lat: position.coords.latitude, lng: position.coords.longitude });
    };
    void locate();
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") void locate();
    });
    return () => {
      isMounted = false;
      subscription.remove();
    };
  }, []);
  return location;
}

/** Warns while the device is far from where the food would go. */
export function FoodFarAwayTooltip(props: FoodFarAwayTooltipProps) {
  const { selectedAddress, onAlertVisibilityChange, customText, showArrow = true, arrowDirection } = props;
  const location = useDeviceLocation();
  const [isFar, setFar] = useState(false);
  const tell = useEffectEvent((verdict: boolean) => onAlertVisibilityChange?.(verdict));
  useEffect(() => {
    // Without a position the last verdict holds.
    if (!location || !selectedAddress?.lat || !selectedAddress.lng) return;
    const verdict = MapUtil.isFarFromSelectedAddress(selectedAddress, location);
    setFar(verdict);
    tell(verdict);
  }, [selectedAddress, location]);
  if (!isFar) return null;
  return (
    <Touchable
      accessibilityLabel={undefined}
      activeOpacity={1}
      disabled={!props.onPress}
      onPress={props.onPress}
      style={[styles.bubble, props.wrapperStyle]}
    >
      {showArrow ? (
        <View style={[styles.arrow, arrowDirection === "top" ? styles.top : styles.bottom]} />
      ) : null}
      <Text style={[styles.text, props.textStyle]}>
        {customText ?? (
          <>
            {I18n.t("food_seem_far_from_location")}{" "}
            <Text style={[styles.text, styles.link, props.textStyle]}>{I18n.t("food_change_address")}</Text>
          </>
        )}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bubble: { padding: 12, borderRadius: 8, backgroundColor: "$foodMustardYellow" },
  text: { fontSize: 14, lineHeight: 20, color: "$foodChineseBlack" },
  link: { textDecorationLine: "underline" },
  arrow: {
    position: "absolute",
    start: 25,
    width: 10,
    height: 10,
    backgroundColor: "$foodMustardYellow",
    transform: [{ rotate: "45deg" }],
  },
  top: { top: -5 },
  bottom: { bottom: -5 },
});
