/*
 * Draws options as rows inside an `Overlay`. The caller describes each row as data, and `Option`
 * works out from it whether the row is a button or a switch. While a request runs, the sheet can't
 * be closed and a half-transparent loader lies over it. A press only calls the row's `onPress`;
 * closing the sheet afterwards is left to the caller.
 */
import type { ReactNode, Ref } from "react";
import { View } from "react-native";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { SwitchFace } from "../../kit/Switch";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { type PictureSource, ThemeManager } from "../../theme/ThemeManager";

export interface SheetOption {
  icon: PictureSource;
  /**
   * Also the React key of its row, so two options of one sheet must not share a label.
   */
  label: string;
  onPress: () => void;
  /**
   * Only turns icon and label red; no question is asked before `onPress` runs.
   */
  isDestructive?: boolean;
  /** For an option that is on or off. */
  isOn?: boolean;
}

interface OptionsSheetProps {
  ref?: Ref<OverlayHandle>;
  navigator: ScreenNavigator;
  /**
   * A `false` is skipped, so a caller can write `condition && option` in the list.
   */
  options: readonly (SheetOption | false)[];
  /** A request is under way: the sheet waits for it. */
  isLoading?: boolean;
  accessibilityLabel: string;
  renderHeader?: () => ReactNode;
  /** Below the options where the phone asks for no room of its own. */
  spaceBelow?: number;
  /** Icons stand in circles. */
  hasCircles?: boolean;
  onDismiss?: () => void;
}

/** A sheet of things to do, a row for each. */
export function OptionsSheet(props: OptionsSheetProps) {
  // What isn't named here, such as `ref`, `navigator` and `onDismiss`, reaches the `Overlay`
  // unchanged.
  const { options, isLoading = false, renderHeader, spaceBelow = 10, hasCircles, ...rest } = props;
  // The sheet takes at most 95% of the height: 760 of 800. Safe area and `spaceBelow` are never
  // added up: an inset of 34 gives 34, an inset of 0 gives the default 10.
  const { screenHeight, safeAreaBottomSpacing } = ThemeManager.metrics;
  return (
    <Overlay
      {...rest}
      canBeClosed={!isLoading}
      contentContainerStyle={[
        styles.sheet,
        { maxHeight: 0.95 * screenHeight(), paddingBottom: safeAreaBottomSpacing() || spaceBelow },
      ]}
    >
      {() => (
        <>
          {renderHeader?.()}
          {options.map(
            (option) => option && <Option key={option.label} {...option} hasCircle={hasCircles} />,
          )}
          {isLoading ? <Loader style={styles.veil} /> : null}
        </>
      )}
    </Overlay>
  );
}

function Option({
  icon,
  label,
  onPress,
  isDestructive,
  isOn,
  hasCircle,
}: SheetOption & { hasCircle?: boolean }) {
  // Compared with undefined because `false` is a switch that is off. A test for truth would turn
  // the row into a plain button as soon as it was switched off.
  const isSwitch = isOn !== undefined;
  return (
    <Touchable
      accessibilityRole={isSwitch ? "switch" : "button"}
      accessibilityLabel={label}
      accessibilityState={isSwitch ? { checked: isOn } : undefined}
      onPress={onPress}
      style={styles.row}
    >
      <View style={hasCircle && styles.circle}>
        <Image source={icon} style={[styles.icon, isDestructive && styles.redIcon]} />
      </View>
      <Text style={[styles.label, isDestructive && styles.redLabel]}>{label}</Text>
      {isSwitch ? <SwitchFace value={isOn} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  sheet: {
    paddingTop: 12,
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    justifyContent: "flex-start",
    backgroundColor: "$whiteColor",
  },
  row: { flexDirection: "row", alignItems: "center", height: 50, paddingHorizontal: "$edgeSpacing", gap: 12 },
  circle: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$zarnGrey4",
  },
  icon: { width: 20, height: 20 },
  redIcon: { tintColor: "$redColor" },
  label: { flex: 1, fontSize: 15 },
  redLabel: { color: "$redColor" },
  veil: { ...fill, backgroundColor: () => ThemeManager.colors.whiteColor(0.6) },
});
