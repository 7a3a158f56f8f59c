/*
 * Shows one document in a sheet of its own, with a title and a close button above it. The address
 * is checked first, then the type decides between the PDF viewer and Photo. The sheet and the
 * function that closes it both come from useSheet, so the header's button and the overlay act on
 * the same state.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { PDFDocument } from "../../../../src/kit/PDFViewerScreen";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { isWebAddress } from "../../../../src/webview/addresses";
import { Photo } from "./Photo";

export interface DocumentToView {
  url: string;
  title: string;
  /**
   * Decides the viewer: "pdf" goes to PDFDocument, anything else to Photo.
   */
  type: "pdf" | "image";
}

/** The invoice of an order, or the photo that proves its delivery. */
export function GroceryDocumentViewerScreen(props: ScreenProps & DocumentToView) {
  const { navigator, title, type } = props;
  const { sheet, close } = useSheet();
  // An address that isWebAddress refuses is not handed on to a viewer. Photo then starts in its
  // error state instead of trying to load it.
  const url = isWebAddress(props.url) ? props.url : "";
  return (
    <Overlay
      scrollsItself
      {...sheet}
      navigator={navigator}
      accessibilityLabel={title}
      hideCloseButton
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <View style={styles.header}>
            <Text allowFontScaling accessibilityRole="header" numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            <Touchable accessibilityLabel={undefined} onPress={close}>
              <Text allowFontScaling style={styles.close}>
                {I18n.t("close")}
              </Text>
            </Touchable>
          </View>
          <View style={styles.document}>
            {type === "pdf" ? <PDFDocument url={url} /> : <Photo url={url} title={title} />}
          </View>
        </>
      )}
    </Overlay>
  );
}

/**
 * The sheet takes nine tenths of the screen, so 720 of 800 points. The header keeps at least 56 of
 * them and the document fills whatever is left through its flex.
 */
const styles = StyleSheet.create({
  sheet: {
    height: "$screenHeight * 0.9",
    overflow: "hidden",
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    backgroundColor: "$whiteColor",
  },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    minHeight: 56,
    paddingHorizontal: "$edgeSpacing",
  },
  title: { flexShrink: 1, fontSize: 17, fontWeight: "bold" },
  close: { fontSize: 14, color: "$accentColor" },
  document: { flex: 1, marginHorizontal: "$edgeSpacing" },
});
