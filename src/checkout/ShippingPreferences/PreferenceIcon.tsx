/*
 * Picks the picture that goes with a delivery preference, trying the most specific one first.
 * Badges that come with the customer's loyalty data win while the pass is enabled; next comes an
 * animation on iOS for an active, ordinary preference; the theme's still icon is the last resort.
 * The order of the returns is the order of precedence.
 */
import { Platform } from "react-native";
import { platform } from "../../../platform";
import { Image } from "../../kit/Image";
import { VIPUtil } from "../../membership/VIPUtil";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import type { ShippingPreference } from "../CheckoutData";
import { ShippingPreferencesUtil } from "../ShippingPreferencesUtil";
import { styles } from "./styles";

/** The membership's badge on its perks, the theme's icon on the rest. */
export function PreferenceIcon({ code, vip, status }: ShippingPreference) {
  const loyalty = useAppSelector(({ customer }) => customer.loyalty);
  const isPassEnabled = useAppSelector(({ settings }) => VIPUtil.isPassEnabled(settings.abTests));
  // Loyalty data may be missing at any depth; the empty object leaves both icons undefined, and
  // the checks below fall through.
  const { zarnColorIcon, colorIcon } = loyalty?.banners?.misc ?? {};
  const { icons } = ThemeManager;
  const isMembership = code === "vip";
  // Needs both the flag on the preference and a loyal customer; for others the same preference
  // counts as ordinary.
  const isPerk = Boolean(vip && loyalty?.isLoyalCustomer);

  if (isMembership && isPassEnabled && zarnColorIcon) {
    return <Image source={zarnColorIcon} resizeMode="contain" style={styles.badge} />;
  }
  if (isPerk && isPassEnabled && colorIcon) {
    return <Image source={colorIcon} resizeMode="contain" style={styles.icon} />;
  }
  const isActive = status === ShippingPreferencesUtil.status.active;
  // Membership and perks are ruled out here too, so one whose remote icon is missing gets the
  // still icon, not the animation.
  if (Platform.OS === "ios" && isActive && !isMembership && !isPerk) {
    const { VectorAnimation } = platform.views;
    return (
      <VectorAnimation
        source={icons.shippingMethodAnimation(code)}
        autoPlay
        loop={false}
        style={styles.icon}
      />
    );
  }
  return <Image source={icons.shippingMethod(code)} resizeMode="contain" style={styles.icon} />;
}
