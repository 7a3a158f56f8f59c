/*
 * Draws the top line of a prediction card: a label with the kick-off time, or with a running clock
 * once isSoon is set. It keeps no state; the parent decides when the clock replaces the time and
 * hears through onTimerEnds that it has run out.
 */
import { View } from "react-native";
import { formatDate } from "../../i18n/formatDate";
import { I18n } from "../../i18n/I18n";
import { Timer } from "../../kit/Timer";
import { StyleSheet } from "../../theme/StyleSheet";
import { colours } from "../shell/colours";
import { ZURText } from "../shell/ZURText";
import { cardStyles } from "./cardStyles";

interface Props {
  matchTime?: string;
  /** Little time is left: it is counted down. */
  isSoon: boolean;
  /**
   * Called by the Timer alone: while the plain time is shown, nothing here reports that the match
   * has begun.
   */
  onTimerEnds: () => void;
}

/** When a match begins, and with it the time for predictions ends. */
export const KickOff = ({ matchTime, isSoon, onTimerEnds }: Props) => (
  <View style={cardStyles.header}>
    <ZURText style={cardStyles.label}>{I18n.t(isSoon ? "zur_kickoff_in" : "zur_kickoff")}</ZURText>
    {isSoon ? (
      <Timer
        expiry={matchTime}
        digitsOnly
        disableDays
        disableHours
        onExpire={onTimerEnds}
        textStyle={styles.soon}
      />
    ) : (
      <ZURText style={styles.time}>{formatDate(matchTime, "h:mm A")}</ZURText>
    )}
  </View>
);

const styles = StyleSheet.create({
  time: { fontSize: 12, lineHeight: 16, fontWeight: "bold", color: colours.quiet },
  soon: { fontSize: 12, lineHeight: 16, fontWeight: "bold", color: colours.red },
});
