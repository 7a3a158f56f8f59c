import { PrimaryButton, type PrimaryButtonProps } from "../kit/PrimaryButton";
import { StyleSheet } from "../theme/StyleSheet";

/** Outlined: another way on, beside the one that most customers want. */
export const SecondaryButton = (props: Pick<PrimaryButtonProps, "title" | "onPress">) => (
  <PrimaryButton {...props} style={styles.button} textStyle={styles.text} />
);

const styles = StyleSheet.create({
  button: { borderWidth: 1, borderColor: "$accentColor", backgroundColor: "$whiteColor" },
  text: { color: "$accentColor" },
});
