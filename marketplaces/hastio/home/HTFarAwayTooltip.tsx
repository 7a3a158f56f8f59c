import { useEffect, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { AddressData } from "../../../src/address/AddressData";
import { LocationProviderV2 } from "../../../src/address/LocationProviderV2";
import { type LatLng, MapUtil } from "../../../src/address/MapUtil";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../src/store/AppHooks";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { useNewest } from "../../../src/utils/useNewest";
import { Icons } from "../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

export interface HTFarAwayTooltipProps {
  navigator: ScreenNavigator;
  /** That of a basket, whose address then changes and not the one that everything goes to. */
  orderAddressCode?: string;
  changeAddress?: (addressId: AddressData["id"], addresses: readonly AddressData[]) => void;
  customStyle?: StyleProp<ViewStyle>;
  setBannerVisibility?: (isVisible: boolean) => void;
}

/** A position may be this old, in milliseconds. */
const maximumAge = 1000;

/** Warns who is somewhere else than the address that the order would go to. */
export function HTFarAwayTooltip(props: HTFarAwayTooltipProps) {
  const { navigator, orderAddressCode, changeAddress, customStyle, setBannerVisibility } = props;
  const addresses = useAppSelector(({ address }) => address.addresses);
  const [position, setPosition] = useState<LatLng | null>(null);
  const begin = useNewest();

  // biome-ignore lint/correctness/useExhaustiveDependencies: with other addresses it is worth looking again
  useEffect(() => {
    const isNewest = begin();
    LocationProviderV2.getCurrentPosition({ maximumAge }).then(
      ({ coords }) => isNewest() && setPosition({ lat: coords.latitude, lng: coords.longitude }),
      () => isNewest() && setPosition(null),
    );
  }, [addresses, begin]);

  const standard = addresses.find(({ defaultShipping }) => defaultShipping);
  const isVisible =
    position !== null &&
    position.lat !== 0 &&
    standard !== undefined &&
    MapUtil.isFarFromSelectedAddress(standard, position);
  useEffect(() => setBannerVisibility?.(isVisible), [setBannerVisibility, isVisible]);
  if (!isVisible) return null;

  const open = () =>
    void oneAtATime(navigator).showModal({
      screen: "zarn.AddressSelectScreen",
      passProps: orderAddressCode ? { onConfirmAddress: changeAddress } : { isGlobalAddressChange: true },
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
