/*
 * Holds styles for searching, with a loader that starts from half the device's height and a
 * message centred in the room it fills.
 */
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { DeviceHeight, HTColors, HTSpacing } from "../theme/tokens";

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: HTColors.pageBackground },
  top: { paddingHorizontal: HTSpacing.level6, paddingVertical: HTSpacing.level4 },
  loader: { flexGrow: 0, flexBasis: DeviceHeight / 2 },
  message: { flex: 1, justifyContent: "center" },
  more: { padding: HTSpacing.level8 },
});
