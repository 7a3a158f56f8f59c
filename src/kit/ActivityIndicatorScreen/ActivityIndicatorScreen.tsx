/*
 * Shows a loader on white that fills the room its parent gives it.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { Loader } from "../Loader";

export const ActivityIndicatorScreen = () => <Loader style={styles.loader} />;

const styles = StyleSheet.create({
  loader: { flex: 1, backgroundColor: "$whiteColor" },
});
