/*
 * Wraps an Overlay around a record that is fetched by its code, with FeedbackView standing in for
 * the content until there is some. The caller supplies the fetching and the drawing, and gets
 * control of the sheet through the ref, which goes straight to the Overlay.
 */
import type { ReactNode, Ref } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useRecord } from "../../../src/api/useRecord";
import { I18n } from "../../../src/i18n/I18n";
import { FeedbackView } from "../../../src/kit/FeedbackView";
import { Overlay, type OverlayHandle } from "../../../src/kit/Overlay";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";

interface Props<Data> {
  ref?: Ref<OverlayHandle>;
  navigator: ScreenNavigator;
  /** Of what the sheet is about. */
  code: string;
  fetch: (code: string) => Promise<{ data: Data }>;
  /** About as high as the content, so that the sheet doesn't grow when it comes. */
  style?: StyleProp<ViewStyle>;
  /**
   * Called only once there is data, so callers can destructure the record directly.
   */
  children: (data: Data) => ReactNode;
}

/** A sheet that loads what it explains. */
export function RecordSheet<Data extends { title?: string }>(props: Props<Data>) {
  const { ref, navigator, code, fetch, style, children } = props;
  // The message and load feed the error view, whose button runs the same load again. Until data
  // arrives the sheet has no accessibility label.
  const { data, screenState, message, load } = useRecord(fetch, code);
  return (
    <Overlay ref={ref} navigator={navigator} accessibilityLabel={data?.title}>
      {() => (
        <View style={[styles.sheet, style]}>
          <FeedbackView
            state={screenState}
            offsetHeader="none"
            errorView={{ message, buttonText: I18n.t("retry"), buttonAction: () => void load() }}
          >
            {() => (data ? children(data) : null)}
          </FeedbackView>
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({ sheet: { paddingBottom: "$safeAreaBottomSpacing" } });
