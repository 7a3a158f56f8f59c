/*
 * Looks up the help entry for a code and puts its title, as a button that opens it, on the right
 * of a screen's top bar.
 */
import type { StyleProp, TextStyle } from "react-native";
import { platform } from "../../platform";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { findHelpEntry } from "./findHelpEntry";

export class SmartAssistUtil {
  /** Puts the way to the help into a screen's top bar, if there is one. */
  static addHelpHeaderButton(
    parentNavigator: ScreenNavigator,
    entry_point_code: string,
    textStyle?: StyleProp<TextStyle>,
  ): void {
    const entry = findHelpEntry(parentNavigator, entry_point_code);
    // Without an entry the top bar keeps what it had, so a caller need not ask first.
    if (!entry) return;
    const name = "zarn.HeaderButton";
    const passProps = { text: entry.title, textStyle, onPress: () => entry.open() };
    const button = { id: name, component: { name, passProps } };
    platform.navigation.mergeOptions(parentNavigator.componentId, { topBar: { rightButtons: [button] } });
  }
}
