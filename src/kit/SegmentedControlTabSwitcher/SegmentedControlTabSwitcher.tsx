/*
 * Draws a row of tabs with a marker behind the selected text. The parent owns the selection: a
 * press only calls onSwitchTab, and the marker moves once a new selectedIndex comes back. Marker
 * and tabs share tabWidth, which is also the step the marker moves by.
 */
import { useEffect, useRef } from "react";
import { Animated, I18nManager, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import { useStillness } from "../useStillness";

export interface SegmentedControlTabSwitcherProps {
  /**
   * The texts serve as keys too, so no two may be the same.
   */
  values: readonly string[];
  selectedIndex: number;
  tabWidth: number;
  /**
   * Called for a press on the tab that is already selected as well.
   */
  onSwitchTab: (index: number) => void;
  tabsContainerStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  activeTabStyle?: StyleProp<ViewStyle>;
  tabTextStyle?: StyleProp<TextStyle>;
  activeTabTextStyle?: StyleProp<TextStyle>;
}

/** A few texts side by side, of which one is chosen; a marker moves to it. */
export function SegmentedControlTabSwitcher(props: SegmentedControlTabSwitcherProps) {
  const { values, selectedIndex, tabWidth, onSwitchTab } = props;
  // The marker rests at the start edge, which is the right one in a right-to-left layout, and
  // translateX is not mirrored, so the sign is turned here. Index 1 with a width of 160 gives 160,
  // or -160 from right to left.
  const place = (I18nManager.isRTL ? -1 : 1) * selectedIndex * tabWidth;
  // Starting at the first place keeps the marker from sliding in when the row appears. The ref
  // keeps this one value for all later renders.
  const offset = useRef(new Animated.Value(place)).current;
  const duration = useStillness() ? 0 : 200;
  useEffect(() => {
    // A new timing on the same value stops the one still running, so a quick second press carries
    // on from where the marker is.
    Animated.timing(offset, { toValue: place, duration, useNativeDriver: true }).start();
  }, [offset, place, duration]);

  return (
    <View accessibilityRole="tablist" style={[styles.row, props.tabsContainerStyle]}>
      <Animated.View
        style={[
          styles.marker,
          { width: tabWidth },
          props.activeTabStyle,
          { transform: [{ translateX: offset }] },
        ]}
      />
      {values.map((value, index) => {
        const isSelected = index === selectedIndex;
        return (
          <Touchable
            key={value}
            accessibilityRole="tab"
            accessibilityLabel={value}
            aria-selected={isSelected}
            onPress={() => onSwitchTab(index)}
            style={[styles.tab, { width: tabWidth }, props.tabStyle]}
          >
            <Text
              numberOfLines={1}
              style={[
                styles.text,
                props.tabTextStyle,
                isSelected && styles.activeText,
                isSelected && props.activeTabTextStyle,
              ]}
            >
              {value}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The tabs are transparent because the marker is drawn before them and has to show through.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignSelf: "flex-start",
    alignItems: "center",
    height: 36,
    backgroundColor: "$zarnGrey4",
  },
  marker: { position: "absolute", start: 0, top: 0, height: "100%", backgroundColor: "$whiteColor" },
  tab: { height: "100%", alignItems: "center", justifyContent: "center", backgroundColor: "transparent" },
  text: { fontSize: "$increasedMediumFont", textAlign: "center", color: "$charcoalGreyColor" },
  activeText: { ...ThemeManager.styles.semiboldTextStyle(), color: "$blueColor" },
});
