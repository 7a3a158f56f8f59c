import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { DocumentToView } from "./GroceryDocumentViewerScreen";

/** An invoice, or the photo of a delivery. */
export const showDocument = (navigator: ScreenNavigator, passProps: DocumentToView) =>
  void oneAtATime(navigator).showOverlay({
    screen: "zarn.GroceryDocumentViewerScreen",
    passProps,
    options: { bottomTabs: { visible: false, drawBehind: true } },
  });
