/*
 * Draws the tab row of the subscription form. It is controlled from outside: active says which tab
 * is marked, a press reports the name through onPick, and the mark moves when the parent passes
 * the new value back. Tabs that the product has no data for are left out, and since each one has
 * flex: 1, a single tab fills the row.
 */
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { FormTab } from "./FormTab";

interface Props {
  /**
   * Should name a tab that is shown; otherwise none of them is marked as selected.
   */
  active: FormTab;
  hasSubscription: boolean;
  hasSchedule: boolean;
  /**
   * Also called when the active tab is pressed again.
   */
  onPick: (tab: FormTab) => void;
}

/** Again and again, or once: as far as the product can be had so. */
export function FormTabs({ active, hasSubscription, hasSchedule, onPick }: Props) {
  const { dailySubscriptionTab, dailySubscriptionTabActive, dailyScheduleTab, dailyScheduleTabActive } =
    ThemeManager.icons;
  // A plain function that returns an element, not a component, so React sees no new component type
  // on each render. The icons arrive as functions, and just the one that fits the state is called.
  const tab = (name: FormTab, title: string, icon: typeof dailyScheduleTab, activeIcon: typeof icon) => {
    const isActive = name === active;
    return (
      <Touchable
        accessibilityLabel={title}
        accessibilityRole="tab"
        aria-selected={isActive}
        onPress={() => onPick(name)}
        style={[styles.tab, isActive && styles.active]}
      >
        <Image source={(isActive ? activeIcon : icon)()} style={styles.icon} />
        <Text style={[styles.title, isActive && styles.activeTitle]}>{title}</Text>
      </Touchable>
    );
  };
  // Both flags have to be real booleans: false renders nothing, while a number such as 0 would end
  // up as bare text inside a View, which React Native doesn't allow.
  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {hasSubscription &&
        tab(
          FormTab.SUBSCRIPTION,
          I18n.t("daily_subscription_tab"),
          dailySubscriptionTab,
          dailySubscriptionTabActive,
        )}
      {hasSchedule &&
        tab(FormTab.SCHEDULE, I18n.t("daily_schedule_tab"), dailyScheduleTab, dailyScheduleTabActive)}
    </View>
  );
}

/**
 * The row has a 1-wide lower border, and the tab's marginBottom of -1 lays its own 3-wide border
 * over it. That border is transparent when inactive instead of absent, so text and icon don't
 * shift as the mark moves.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: "row", borderBottomWidth: 1, borderBottomColor: "$borderColor" },
  tab: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 52,
    marginBottom: -1,
    borderBottomWidth: 3,
    borderBottomColor: "transparent",
  },
  active: { borderBottomColor: "$accentColor" },
  icon: { width: 20, height: 20 },
  title: { fontSize: 14 },
  activeTitle: { fontWeight: "bold", color: "$accentColor" },
});
