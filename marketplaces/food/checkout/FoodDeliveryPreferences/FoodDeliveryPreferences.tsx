/*
 * Shows the delivery preferences as a row of switches that scrolls sideways. A press builds the
 * full set of values with `togglePreference`, hands it to `onChange` and shows a loader until the
 * promise settles. The switch isn't turned in advance: it changes when new `preferences` arrive as
 * props.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { Image } from "../../../../src/kit/Image";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { RequestState } from "../../../../src/store/states";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodDeliveryPreferenceItem } from "../../FoodCheckoutSessionData";

interface FoodDeliveryPreferencesProps {
  preferences: readonly FoodDeliveryPreferenceItem[];
  /**
   * Gets the values of all preferences by code, not just the one that was pressed. The promise
   * decides how long the pressed button shows its loader.
   */
  onChange: (preferences: Readonly<Record<string, unknown>>) => Promise<unknown>;
  requestState: RequestState;
}

/** All preferences by their codes, with one of them turned round. */
export const togglePreference = (
  preferences: readonly FoodDeliveryPreferenceItem[],
  toggled: FoodDeliveryPreferenceItem,
) => Object.fromEntries(preferences.map(({ code, value }) => [code, code === toggled.code ? !value : value]));

/**
 * Codes other than these two get the plain home icon on or off, so their state shows in the
 * button's colours alone.
 */
function preferenceIcon(code: string, isOn: boolean) {
  const { icons } = ThemeManager;
  if (code === "leavedoor" && isOn) return icons.foodDeliveryPreferencesHomeActive();
  if (code === "dontring") {
    return isOn ? icons.foodDeliveryPreferencesBellActive() : icons.foodDeliveryPreferencesBell();
  }
  return icons.foodDeliveryPreferencesHome();
}

/**
 * A button needs the whole list besides its own preference, because a change is sent with the
 * values of the others.
 */
interface FoodDeliveryPreferenceButtonProps extends FoodDeliveryPreferencesProps {
  preference: FoodDeliveryPreferenceItem;
}

/** Looks as the basket says, which has the change once it is answered. */
function FoodDeliveryPreferenceButton(props: FoodDeliveryPreferenceButtonProps) {
  const { preference, preferences, onChange, requestState } = props;
  const { code, name, value } = preference;
  // Belongs to the pressed button, so the loader appears on that one, while `requestState`
  // disables the whole row.
  const [isLoading, setLoading] = useState(false);
  // Strict on purpose of the type: a value that is null, missing or anything but true looks off.
  const isOn = value === true;
  const toggle = async () => {
    setLoading(true);
    // With `leavedoor` true and `dontring` false, a press on `dontring` sends `{ leavedoor: true,
    // dontring: true }`. A rejection is swallowed, so the loader goes away and the switch stays as
    // the props have it.
    await onChange(togglePreference(preferences, preference)).catch(() => undefined);
    setLoading(false);
  };
  // A value that is null or undefined can't be turned round, so the press is disabled for both.
  // The veil compares with null strictly: it covers a null value even without a loader, but not an
  // undefined one.
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="switch"
      aria-checked={isOn}
      disabled={requestState === RequestState.LOADING || value == null}
      onPress={() => void toggle()}
      style={[styles.button, isOn && styles.active]}
    >
      <Image source={preferenceIcon(code, isOn)} resizeMode="contain" style={styles.icon} />
      <Text style={[styles.name, isOn && styles.activeName]}>{name}</Text>
      {(value === null || isLoading) && (
        <View style={[fill, styles.veil]}>{isLoading ? <Loader size={20} /> : null}</View>
      )}
    </Touchable>
  );
}

/** What the rider is asked to do, or not to do. */
export const FoodDeliveryPreferences = (props: FoodDeliveryPreferencesProps) => (
  <ScrollView
    horizontal
    bounces={false}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.row}
  >
    {props.preferences.map((preference) => (
      <FoodDeliveryPreferenceButton {...props} key={preference.code} preference={preference} />
    ))}
  </ScrollView>
);

/**
 * `overflow` cuts the veil to the rounded corners. The border is there in the off state too, in
 * the colour of the background, so that turning a preference on doesn't change the button's size
 * through it.
 */
const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 20 },
  button: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$foodLightGray",
    backgroundColor: "$foodLightGray",
  },
  active: { borderColor: "$accentColor", backgroundColor: "$whiteColor" },
  icon: { width: 20, height: 20 },
  name: { fontSize: 14, color: "$foodChineseBlack" },
  activeName: { fontWeight: "600", color: "$accentColor" },
  veil: { alignItems: "center", justifyContent: "center", backgroundColor: "#FFFFFFCC" },
});
