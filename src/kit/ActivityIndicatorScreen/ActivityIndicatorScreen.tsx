import { View } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { Loader } from "../Loader";

export function ActivityIndicatorScreen() {
  return (
    <View style={styles.container}>
      <Loader />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: "$whiteColor" },
});
