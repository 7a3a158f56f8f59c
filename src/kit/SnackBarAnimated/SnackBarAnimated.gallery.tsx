/*
 * Gallery example of the bar: a button puts a message in the store, and a timer hides it after
 * three seconds.
 */
import { View } from "react-native";
import { SnackBarActions } from "../../snackbar/snackBar";
import { useAppDispatch } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { Button } from "../Button";
import type { Story } from "../gallery";
import { SnackBarAnimated } from "./SnackBarAnimated";

function Example() {
  const dispatch = useAppDispatch();
  const save = () => {
    dispatch(SnackBarActions.show("Saved to your wishlist", ThemeManager.icons.whiteHeart, "Edit"));
    setTimeout(() => dispatch(SnackBarActions.hide()), 3000);
  };
  // The bar waits 200 below its place; the hidden overflow keeps it out of sight in a box of 140.
  return (
    <View style={{ height: 140, overflow: "hidden" }}>
      <Button title="Save" onPress={save} style={{ height: 60 }} />
      <SnackBarAnimated />
    </View>
  );
}

export default {
  title: "SnackBarAnimated",
  states: [{ name: "Pressed", render: () => <Example /> }],
} satisfies Story;
