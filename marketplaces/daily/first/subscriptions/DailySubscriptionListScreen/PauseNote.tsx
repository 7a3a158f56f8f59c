/*
 * Shows a pause as a coloured strip with its title, text, period and an edit button. The pause's
 * isActive flag picks between two looks: a pause that runs now gets a picture, taller padding and
 * its own wording, while a coming one gets the plain strip. Period and edit button are the same
 * for both, and pressing edit is left to the parent through onEdit.
 */
import { View } from "react-native";
import { formatDate } from "../../../../../src/i18n/formatDate";
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import { Image } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import type { DailySubscriptionPause } from "../DailySubscriptionData";

interface Props {
  /**
   * The note trusts isActive and doesn't compare the dates with today, so the flag must agree with
   * the period it comes with.
   */
  pause: DailySubscriptionPause;
  onEdit: () => void;
}

/** That nothing comes now, or for some time later on. */
export function PauseNote({ pause: { startDate, endDate, isActive }, onEdit }: Props) {
  // Both ends go through the same pattern, a two-digit day, a short month and a four-digit year,
  // and are joined as "start - end".
  const period = [startDate, endDate].map((date) => formatDate(date, "DD MMM YYYY")).join(" - ");
  return (
    <View style={[styles.note, isActive && styles.banner]}>
      {isActive ? (
        <Image source={ThemeManager.images.dailySubscriptionPaused()} style={styles.picture} />
      ) : null}
      <View style={styles.texts}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t(isActive ? "daily_sub_paused_title" : "daily_sub_future_pause_title")}
        </Text>
        <Text allowFontScaling style={styles.text}>
          {I18n.t(isActive ? "daily_sub_paused_text" : "daily_sub_future_pause_text")}
        </Text>
        <Text allowFontScaling style={styles.period}>
          {period}
        </Text>
      </View>
      <Button
        title={I18n.t("edit")}
        renderBefore={() => <Image source={ThemeManager.icons.dailySubPauseEdit()} style={styles.icon} />}
        onPress={onEdit}
        style={styles.edit}
        textStyle={styles.editText}
      />
    </View>
  );
}

/**
 * In the style array banner comes after note, so its vertical padding of 16 replaces the 12; put
 * the other way round, the active pause would lose its extra height.
 */
const styles = StyleSheet.create({
  note: {
    flexDirection: "row",
    gap: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 12,
    backgroundColor: "$dailyScotchMistColor",
  },
  banner: { paddingVertical: 16 },
  picture: { width: 56, height: 56 },
  texts: { flex: 1, gap: 3 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: "bold" },
  text: { fontSize: 13, lineHeight: 19 },
  period: { fontSize: 13, lineHeight: 19, fontWeight: "bold" },
  edit: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 6, minHeight: 28 },
  icon: { width: 16, height: 16 },
  editText: { fontSize: 13, fontWeight: "bold", color: "$accentColor" },
});
