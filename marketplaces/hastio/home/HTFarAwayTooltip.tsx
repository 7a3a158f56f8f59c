/*
 * Compares the device's position with the customer's default shipping address and, if they lie far
 * apart, shows a row with a link for changing the address. The addresses come from the app's store
 * and the position from `useDevicePosition`. The result also goes to the parent through
 * `setBannerVisibility`, since the parent can't see from outside whether anything was drawn.
 */
import { useEffect } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { AddressData } from "../../../src/address/AddressData";
import { MapUtil } from "../../../src/address/MapUtil";
import { useDevicePosition } from "../../../src/address/useDevicePosition";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../src/store/AppHooks";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { Icons } from "../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

export interface HTFarAwayTooltipProps {
  navigator: ScreenNavigator;
  /** That of a basket, whose address then changes and not the one that everything goes to. */
  orderAddressCode?: string;
  /**
   * Used only together with `orderAddressCode`; without that code it is never passed on.
   */
  changeAddress?: (addressId: AddressData["id"], addresses: readonly AddressData[]) => void;
  customStyle?: StyleProp<ViewStyle>;
  /**
   * The effect below depends on it, so it should keep its identity between renders, as a
   * `useState` setter does. A new function on each render would be called on each render.
   */
  setBannerVisibility?: (isVisible: boolean) => void;
}

/** Warns who is somewhere else than the address that the order would go to. */
export function HTFarAwayTooltip(props: HTFarAwayTooltipProps) {
  const { navigator, orderAddressCode, changeAddress, customStyle, setBannerVisibility } = props;
  const addresses = useAppSelector(({ address }) => address.addresses);
  // The customer may have moved since the addresses last changed.
  const position = useDevicePosition(addresses);
  const standard = addresses.find(({ defaultShipping }) => defaultShipping);
  // Anything unknown keeps the warning away: no position yet, or no default address. A latitude of
  // exactly 0 counts as no position too. The distance comes last because it needs both values.
  const isVisible =
    position !== null &&
    position.lat !== 0 &&
    standard !== undefined &&
    MapUtil.isFarFromSelectedAddress(standard, position);
  // Stands before the early return for two reasons: hooks must run in the same order on every
  // render, and the parent has to hear `false` as well as `true`.
  useEffect(() => setBannerVisibility?.(isVisible), [setBannerVisibility, isVisible]);
  if (!isVisible) return null;

  // The basket names its address by code, but the address screen takes an id. If no address has
  // the code, this is undefined and nothing is selected beforehand.
  const preSelectedAddressId = addresses.find(({ addressCode }) => addressCode === orderAddressCode)?.id;
  // The code decides what the modal is for. With one, the choice goes back through
  // `changeAddress`; with none, or an empty one, it changes the address for everything.
  const open = () =>
    void oneAtATime(navigator).showModal({
      screen: "zarn.AddressSelectScreen",
      passProps: orderAddressCode
        ? { preSelectedAddressId, onConfirmAddress: changeAddress }
        : { isGlobalAddressChange: true },
    });
  return (
    <View style={[styles.row, customStyle]}>
      <Image source={Icons.tooltipArrow()} style={styles.arrow} />
      <Text allowFontScaling style={styles.text}>
        {I18n.t("ht_home_far_away")}
      </Text>
      <Touchable accessibilityLabel={undefined} onPress={open}>
        <Text style={styles.link}>{I18n.t("ht_home_change_address")}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    // Its arrow lies over what it points at.
    zIndex: 2,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: HTSpacing.level4,
    paddingHorizontal: HTSpacing.level6,
    paddingVertical: HTSpacing.level4,
    backgroundColor: HTColors.orangeBackground,
  },
  arrow: { position: "absolute", top: -9, start: HTSpacing.level8, width: 14, height: 14 },
  text: { flexShrink: 1, color: HTColors.fontPrimary, fontSize: HTFontSizes.level6 },
  link: { color: HTColors.primary, fontSize: HTFontSizes.level6, textDecorationLine: "underline" },
});
