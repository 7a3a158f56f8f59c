import dayjs from "dayjs";
import { useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { isValidDealTimer } from "../../utils/isValidDealTimer";
import { Image } from "../Image";
import { Timer } from "../Timer";

interface Props {
  /** When the deal ends. Another deal needs another timer: it is the `key`, too. */
  expires: string | undefined;
  style?: StyleProp<ViewStyle>;
}

/** How long a deal lasts. It goes when the deal does. */
export function DailyDealTimer({ expires, style }: Props) {
  // A time without a zone is UTC here; the countdown would take it for the phone's own.
  const [end, setEnd] = useState(() =>
    isValidDealTimer(expires) ? dayjs.utc(expires).toISOString() : undefined,
  );
  if (!end) return null;
  return (
    <View style={[styles.pill, style]}>
      <Image source={ThemeManager.icons.dailyDealTimer()} style={styles.icon} />
      <Timer
        expiry={end}
        digitsOnly
        convertDaysToHours
        onExpire={() => setEnd(undefined)}
        textStyle={styles.digits}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: 110,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: "#FDECEC",
  },
  icon: { width: 16, height: 16 },
  digits: { fontSize: 12, fontWeight: "bold" },
});
