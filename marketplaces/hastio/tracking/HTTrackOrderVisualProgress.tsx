/*
 * Draws four icons with three progress bars between them, all chosen by getValuesByStatus from a
 * single status. No state is kept, so a new status redraws the whole row.
 */
import { View } from "react-native";
import { Image } from "../../../src/kit/Image";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTProgressBar } from "../orders/HTProgressBar";
import { type HTIconName, Icons } from "../theme/Icons";
import { HTSpacing } from "../theme/tokens";
import { getValuesByStatus } from "../utils/getValuesByStatus";

/**
 * The name must be a key of Icons, which the type ensures; the getter is called here to obtain the
 * picture.
 */
const Phase = ({ name }: { name: HTIconName }) => <Image source={Icons[name]()} style={styles.icon} />;

/** The way of an order in four pictures. */
export function HTTrackOrderVisualProgress({ status }: { status?: string }) {
  // A missing status is passed on too, so getValuesByStatus decides what is drawn before the
  // tracking data arrives.
  const phases = getValuesByStatus(status);
  return (
    <View style={styles.row}>
      <Phase name={phases.phase1Icon} />
      <HTProgressBar status={phases.phase1Progress} />
      <Phase name={phases.phase2Icon} />
      <HTProgressBar status={phases.phase2Progress} />
      <Phase name={phases.phase3Icon} />
      <HTProgressBar status={phases.phase3Progress} />
      <Phase name={phases.phase4Icon} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    padding: HTSpacing.level8,
  },
  icon: { width: 32, height: 32 },
});
