import { View } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";

/** What stands behind the shop's game tab, which opens the game over the shop and is never selected. */
export const ZUREmptyScreen = () => <View style={styles.screen} />;

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: "$whiteColor" } });
