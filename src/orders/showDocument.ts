import type { DocumentSource } from "../kit/PDFViewerScreen";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

/** An invoice or the like. The viewer asks for a new token whenever it loads; none is kept. */
export const showDocument = (
  navigator: ScreenNavigator,
  tokenService: NonNullable<DocumentSource["tokenService"]>,
) =>
  void navigator.push({
    screen: "zarn.PDFViewerScreen",
    passProps: { tokenService },
    options: { bottomTabs: { visible: false, drawBehind: true } },
  });
