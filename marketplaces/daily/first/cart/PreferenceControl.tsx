/*
 * Draws the state of a delivery wish as a switch or a round check mark, and tells callers whether
 * the wish is on and which role it has. Callers put role and state on their own pressable element
 * and place the control inside, so that the picture and what a screen reader says come from the
 * same status.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { ShippingPreferencesUtil } from "../../../../src/checkout/ShippingPreferencesUtil";
import { Image } from "../../../../src/kit/Image";
import { SwitchFace } from "../../../../src/kit/Switch";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { DailyShippingPreference } from "../DailyCartData";

const { status, type } = ShippingPreferencesUtil;

/**
 * Any status other than active counts as off, a disabled one included.
 */
export const isActive = (preference: DailyShippingPreference) => preference.status === status.active;

/** How the control of a wish is called to screen readers. */
export const roleOf = (preference: DailyShippingPreference) =>
  preference.type === type.switch ? "switch" : "checkbox";

/** Whether a wish is on. What stands around it takes the press. */
export function PreferenceControl({
  preference,
  style,
}: {
  preference: DailyShippingPreference;
  style?: StyleProp<ViewStyle>;
}) {
  const { radioChecked, radioUnchecked } = ThemeManager.icons;
  const isOn = isActive(preference);
  // SwitchFace gets a value but no handler, so the press is left to the element around it.
  if (preference.type === type.switch) {
    return (
      <View style={style}>
        <SwitchFace value={isOn} {...ThemeManager.styles.baseSwitchStyles()} />
      </View>
    );
  }
  // A wish of any other type shows no control at all, not even an empty box with the given style.
  if (preference.type !== type.checkbox) return null;
  return (
    <View style={style}>
      <Image source={isOn ? radioChecked() : radioUnchecked()} style={styles.box} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: 22, height: 22 } });
