/*
 * Lays out the notification's picture as a square card on a dimmed backdrop. The height, screen
 * width less 10, matches the two side margins of 5: a width of 390 gives 380 by 380.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  backdrop: {
    width: "$screenWidth",
    height: "$screenHeight",
    justifyContent: "center",
    backgroundColor: "rgba(40, 40, 46, 0.9)",
  },
  card: { height: "$screenWidth - 10", marginHorizontal: 5 },
  touchable: { flex: 1, margin: 15 },
  picture: { flex: 1, borderRadius: 12 },
  close: {
    position: "absolute",
    top: 0,
    end: 0,
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 22,
    backgroundColor: "$ghostWhiteColor",
  },
  closeIcon: { width: 20, height: 20 },
});
