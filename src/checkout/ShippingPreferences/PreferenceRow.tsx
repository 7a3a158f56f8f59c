/*
 * Lays out one preference as a touchable line of control, icon, name and price, followed by a
 * separate button for its description. The caller supplies the control and the role, so the same
 * row serves as radio, checkbox or plain button. What is checked or disabled is read from the
 * preference's status, not kept here.
 */
import type { ReactNode } from "react";
import { type AccessibilityRole, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ShippingPreferencesCode } from "../../store/ShippingPreferencesCode";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import type { ShippingPreference } from "../CheckoutData";
import { ExtraPrice } from "../ExtraPrice";
import { ShippingPreferencesUtil } from "../ShippingPreferencesUtil";
import { PreferenceIcon } from "./PreferenceIcon";
import { styles } from "./styles";

interface Props {
  preference: ShippingPreference;
  /**
   * Also decides about aria-checked: a "button" carries none, other roles say whether the status
   * is active.
   */
  role: AccessibilityRole;
  /**
   * Just a picture of the state; the touchable around it takes the tap.
   */
  control: ReactNode;
  onPress: () => void;
  onExplain: () => void;
  /** The membership's badge reads on from its name. */
  isIconLast?: boolean;
  style?: StyleProp<ViewStyle>;
  controlStyle?: StyleProp<ViewStyle>;
}

/** A way of delivery to choose, with what it costs. */
export function PreferenceRow(props: Props) {
  const { preference, role, control, onPress, onExplain, isIconLast = false, style, controlStyle } = props;
  const { code, name, description, price, status } = preference;
  // Blocks and dims the choice itself. The info button lies outside the touchable, so a disabled
  // preference can still be explained.
  const isDisabled = status === ShippingPreferencesUtil.status.disabled;
  const icon = <PreferenceIcon {...preference} />;
  // A DD preference without an amount shows no price at all, while other codes hand even a missing
  // price to ExtraPrice. The info button's label starts with the name, as in "At the door: Learn
  // more", to tell the buttons of several rows apart.
  return (
    <View style={[styles.row, style]}>
      <Touchable
        accessibilityLabel={undefined}
        accessibilityRole={role}
        aria-checked={role === "button" ? undefined : status === ShippingPreferencesUtil.status.active}
        disabled={isDisabled}
        onPress={onPress}
        style={[styles.choice, isDisabled && styles.dimmed]}
      >
        <View style={[styles.control, controlStyle]}>{control}</View>
        {isIconLast ? null : icon}
        <Text allowFontScaling style={styles.name}>
          {name}
        </Text>
        {isIconLast ? icon : null}
        {amountOf(price) || code !== ShippingPreferencesCode.DD ? <ExtraPrice price={price} /> : null}
      </Touchable>
      {description ? (
        <Button
          accessibilityLabel={[name, I18n.t("learn_more")].filter(Boolean).join(": ")}
          onPress={onExplain}
          style={styles.info}
        >
          <Image source={ThemeManager.icons.checkoutInfoIcon()} style={styles.infoIcon} />
        </Button>
      ) : null}
    </View>
  );
}
