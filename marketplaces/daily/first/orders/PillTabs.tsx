/*
 * Draws a row of equally wide pills, one for each tab, and reports the value of the one pressed.
 * Which one is open is the caller's state: a press changes nothing here until `active` comes back
 * with the new value.
 */
import { View } from "react-native";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

/**
 * `Value` ties the tabs, `active` and `onPick` to one set of strings, so a caller's state setter
 * fits without a cast. Values also serve as React keys and must differ within a row.
 */
interface Props<Value> {
  tabs: readonly { value: Value; title: string }[];
  active: Value;
  /** Also called for the one that is open. */
  onPick: (value: Value) => void;
}

/** A few lists to choose from, side by side. */
export const PillTabs = <Value extends string>({ tabs, active, onPick }: Props<Value>) => (
  <View accessibilityRole="tablist" style={styles.row}>
    {tabs.map(({ value, title }) => {
      const isActive = value === active;
      return (
        <Touchable
          key={value}
          accessibilityLabel={undefined}
          accessibilityRole="tab"
          aria-selected={isActive}
          onPress={() => onPick(value)}
          style={[styles.pill, isActive && styles.activePill]}
        >
          <Text allowFontScaling style={[styles.text, isActive && styles.activeText]}>
            {title}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

/**
 * The radius is half the minimum height, 19 of 38, which makes the ends round.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 10, paddingHorizontal: "$edgeSpacing", paddingVertical: 12 },
  pill: {
    flex: 1,
    minHeight: 38,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 19,
    backgroundColor: "$whiteColor",
  },
  activePill: { backgroundColor: "$greenColor" },
  text: { fontSize: 14, fontWeight: "600" },
  activeText: { color: "$whiteColor" },
});
