/*
 * Lists delivery wishes in a card, one pressable row for each, with a badge, a name, a possible
 * surcharge, a description and a control at the end. It keeps no state: what is on or disabled is
 * read from the status of each wish, and a press hands the wish to the parent, whose new list then
 * changes the picture. The shared helpers of PreferenceControl decide on the role, the checked
 * state and the look of the control.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../../../platform";
import { ShippingPreferencesUtil } from "../../../../../src/checkout/ShippingPreferencesUtil";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Price } from "../../../../../src/kit/Price";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { ShippingPreferencesCodes } from "../../../../../src/store/ShippingPreferencesCodes";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../../src/utils/amountOf";
import type { DailyShippingPreference } from "../../DailyCartData";
import { isActive, PreferenceControl, roleOf } from "../PreferenceControl";

interface Props {
  preferences: readonly DailyShippingPreference[];
  /** Gets the wish as it was when it was pressed. */
  onChange: (preference: DailyShippingPreference) => void;
  /**
   * Goes to the control at the end of each row, not to the row itself.
   */
  controlStyle?: StyleProp<ViewStyle>;
  /**
   * Also takes the line above the first row away, which would otherwise lie right against the
   * border of the card.
   */
  hideTitle?: boolean;
}

/** What the customer may wish about the delivery. */
export const DailyShippingPreferences = ({ preferences, onChange, controlStyle, hideTitle }: Props) => (
  <View style={styles.card}>
    {hideTitle ? null : (
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("shipping_preferences_title")}
      </Text>
    )}
    {preferences.map((preference, index) => (
      <Row
        key={preference.code}
        preference={preference}
        onPress={() => onChange(preference)}
        controlStyle={controlStyle}
        style={hideTitle && index === 0 ? styles.first : null}
      />
    ))}
  </View>
);

/**
 * The row gets its press ready bound to its wish, so it needn't know about onChange.
 */
interface RowProps extends Pick<Props, "controlStyle"> {
  preference: DailyShippingPreference;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

/**
 * The whole row takes the press and carries role and state for screen readers. The control inside
 * it is just a picture of the state.
 */
function Row({ preference, onPress, controlStyle, style }: RowProps) {
  const { code, name, description, priceDifference } = preference;
  // The instant delivery gets a moving picture and a badge of another colour. The other codes
  // choose a still icon by their code.
  const isQuick = code === ShippingPreferencesCodes.INSTANT;
  // A disabled wish stays in the list at half opacity but can't be pressed. Whether it is on is a
  // separate question, asked of the same status field, so a disabled wish is drawn as off.
  const isDisabled = preference.status === ShippingPreferencesUtil.status.disabled;
  const { VectorAnimation } = platform.views;
  // Both functions are taken off their object and called bare, so they must not depend on "this".
  const { dailyInstantAnimation, shippingMethod } = ThemeManager.icons;
  // The surcharge stands in the same text as the name and wraps with it. It is left out when the
  // difference comes to zero, as is the description when there is none. The row's own style comes
  // last, so it can undo the top border.
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole={roleOf(preference)}
      aria-checked={isActive(preference)}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.row, isDisabled && styles.disabled, style]}
    >
      <View style={[styles.badge, isQuick && styles.quick]}>
        {isQuick ? (
          <VectorAnimation source={dailyInstantAnimation()} autoPlay style={styles.fillingIcon} />
        ) : (
          <Image source={shippingMethod(code)} style={styles.icon} />
        )}
      </View>
      <View style={styles.texts}>
        <Text allowFontScaling style={styles.name}>
          {name}
          {amountOf(priceDifference) ? (
            <>
              {" "}
              +<Price price={priceDifference} isCompact style={styles.name} />
            </>
          ) : null}
        </Text>
        {description ? (
          <Text allowFontScaling style={styles.description}>
            {description}
          </Text>
        ) : null}
      </View>
      <PreferenceControl preference={preference} style={controlStyle} />
    </Touchable>
  );
}

/**
 * The card clips its rows, which would otherwise stick out at the rounded corners. A radius of 28
 * on a badge of 56 makes a circle.
 */
const styles = StyleSheet.create({
  card: {
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: 10,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  title: { padding: 12, fontSize: 14, fontWeight: "bold" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 12,
    borderTopWidth: 1,
    borderColor: "$borderColor",
  },
  first: { borderTopWidth: 0 },
  disabled: { opacity: 0.5 },
  badge: {
    width: 56,
    height: 56,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 28,
    backgroundColor: "$lightGreenColor",
  },
  quick: { backgroundColor: "#FCE58A" },
  icon: { width: 28, height: 28 },
  fillingIcon: { width: 56, height: 40 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 14, fontWeight: "bold" },
  description: { fontSize: 12, lineHeight: 17 },
});
