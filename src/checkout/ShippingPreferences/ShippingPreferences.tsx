/*
 * Lets the customer choose how an order is delivered, from up to three groups drawn in a fixed
 * order: membership, shipping, delivery. The selection lives in each preference's status; a tap
 * passes the preference to the parent, and the rows change when new preferences come in. The
 * membership row is no choice but a way to the plans. Info buttons go through a check against
 * double taps before opening an overlay, and the membership has a sheet of its own that can be
 * reopened from within.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../platform";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { membershipParams } from "../../membership/membershipParams";
import { VIPUtil } from "../../membership/VIPUtil";
import { mayOpen, oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { ShippingPreferencesCode } from "../../store/ShippingPreferencesCode";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { ShippingPreference, ShippingPreferenceGroups } from "../CheckoutData";
import { ShippingPreferencesUtil } from "../ShippingPreferencesUtil";
import { PreferenceRow } from "./PreferenceRow";
import { styles } from "./styles";

export interface ShippingPreferencesProps {
  /**
   * Groups other than vip, shipping and delivery are ignored.
   */
  preferences?: ShippingPreferenceGroups | null;
  /** Gets the preference as it was when it was tapped. */
  onChange: (preference: ShippingPreference) => void;
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  preferenceStyle?: StyleProp<ViewStyle>;
  controlStyle?: StyleProp<ViewStyle>;
  hideTitle?: boolean;
}

/** How the customer wants the order to come. */
export function ShippingPreferences(props: ShippingPreferencesProps) {
  const { preferences, onChange, navigator, style, preferenceStyle, controlStyle, hideTitle } = props;
  const loyalty = useAppSelector(({ customer }) => customer.loyalty);
  // Decides whether membership rows are drawn; shipping and delivery don't depend on it.
  const isPassEnabled = useAppSelector(({ settings }) => VIPUtil.isPassEnabled(settings.abTests));
  const shipping = present(preferences?.shipping);
  const delivery = present(preferences?.delivery);
  const vip = present(preferences?.vip);
  // Leaves out the title as well: { gifts: [door] } counts 0 + 0 + 0 and draws nothing.
  if (shipping.length + delivery.length + vip.length === 0) return null;

  // Opens the overlay at once, without asking mayOpen. That is why the membership's sheet can call
  // it again through reopenCallback, and why taps have to come through pressInfo. Reopening is
  // tracked like the first time.
  const explain = (preference: ShippingPreference) => {
    // The defaults fill in missing fields for the overlay, so a preference without a price is
    // explained with 0.
    const { code, name = "", description, price = 0, vip: isVipPreference } = preference;
    if (code === "vip") {
      AnalyticsZAT.track("checkout_preference_zarnone", membershipParams(loyalty));
      void navigator.showOverlay({
        screen: "zarn.VIPLearnMoreScreen",
        passProps: { title: name, reopenCallback: () => explain(preference) },
      });
      return;
    }
    void navigator.showOverlay({
      screen: "zarn.LearnMoreScreen",
      passProps: {
        // Passed as a function, so the image is looked up when the overlay asks for it.
        icon: () => ThemeManager.images.shippingMethod(code),
        title: name,
        textContent: description,
        price,
        code,
        isVipPreference,
      },
    });
  };

  // The guard for taps: two quick ones on an info button open a single overlay.
  const pressInfo = (preference: ShippingPreference) => {
    if (mayOpen(navigator)) explain(preference);
  };

  const { checkbox2Checked, checkbox2Unchecked, radio2Checked, radio2Unchecked } = ThemeManager.icons;
  // Builds a row for shipping or delivery. DD is a checkbox, because it can be switched on and off
  // by itself; other codes are radios. The whole preference goes to onChange with its status from
  // before the tap, so the receiver can tell choosing from taking back.
  const choice = (preference: ShippingPreference, isLast = false) => {
    const isActive = preference.status === ShippingPreferencesUtil.status.active;
    const isCheckbox = preference.code === ShippingPreferencesCode.DD;
    // Holds functions, not images; the one that fits is called where the control is drawn.
    const [checked, unchecked] = isCheckbox
      ? [checkbox2Checked, checkbox2Unchecked]
      : [radio2Checked, radio2Unchecked];
    return (
      <PreferenceRow
        key={preference.code}
        preference={preference}
        role={isCheckbox ? "checkbox" : "radio"}
        control={<Image source={(isActive ? checked : unchecked)()} style={styles.controlIcon} />}
        onPress={() => onChange(preference)}
        onExplain={() => pressInfo(preference)}
        style={[isLast && styles.ruled, preferenceStyle]}
        controlStyle={controlStyle}
      />
    );
  };
  // Without this address the membership row keeps an empty control, and its name still lines up
  // with the others.
  const radioIcon = loyalty?.banners?.misc?.checkoutRadioIcon;
  const { VectorAnimation } = platform.views;
  // The last shipping row is ruled off from the delivery rows: of three, that is index 2. Opening
  // the plans goes through oneAtATime, as that tap doesn't pass mayOpen here.
  return (
    <View style={style}>
      {hideTitle ? null : (
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t("shipping_preferences_title")}
        </Text>
      )}
      {(isPassEnabled ? vip : []).map((preference) => (
        <PreferenceRow
          key={preference.code}
          preference={preference}
          role="button"
          isIconLast
          control={
            radioIcon ? (
              <VectorAnimation source={{ uri: radioIcon }} autoPlay loop style={styles.controlIcon} />
            ) : null
          }
          onPress={() => VIPUtil.showChangePlan(oneAtATime(navigator), "/checkout")}
          onExplain={() => pressInfo(preference)}
          style={preferenceStyle}
          controlStyle={controlStyle}
        />
      ))}
      {shipping.map((preference, index) => choice(preference, index === shipping.length - 1))}
      {delivery.map((preference) => choice(preference))}
    </View>
  );
}
