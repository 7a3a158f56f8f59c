import { oneAtATime } from "../navigation/oneAtATime";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { darkScreen } from "./look";

/** Shows a page of the wheel's fixed texts, such as its terms. */
export function openStaticPage(navigator: ScreenNavigator, url: string | undefined, title: string): void {
  void oneAtATime(navigator).push({
    screen: "zarn.SpinTheWheelStaticScreen",
    passProps: { url, title, onBackPress: (page) => void page.pop() },
    options: darkScreen,
  });
}
