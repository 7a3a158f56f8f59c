/*
 * Shows the customer's QR code, fetched as base64 and drawn as an inline image. `loadQRCode` does
 * the fetching for `useAPI`, whose state goes to `FeedbackView` along with a loader, an error view
 * that can reload, and the picture.
 */
import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Image } from "../../kit/Image";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { CustomerService } from "../CustomerService";

const loadQRCode = async () => {
  const { data } = await CustomerService.getQRCode();
  // An answer without a code counts as a failure: thrown here, it takes the same way as a failed
  // request and doesn't end in a blank picture.
  if (!data?.qrCode) throw new Error("The answer holds no code");
  // For `abc` the result is `data:image/png;base64,abc`, which an image can take as its `uri`
  // without another request.
  return { data: `data:image/png;base64,${data.qrCode}` };
};

/** By this code the shop's people know the customer. */
export function QRCodeScreen() {
  const [qrCode, state, message, , reload] = useAPI(loadQRCode, undefined);
  return (
    <FeedbackView
      state={state}
      renderLoader={() => <ProgressLoader />}
      errorView={{ message, buttonAction: () => void reload() }}
    >
      {() => (
        <ScrollView contentContainerStyle={styles.content}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("qr_code")}
          </Text>
          <Text allowFontScaling style={styles.text}>
            {I18n.t("qr_code_description")}
          </Text>
          <Image source={{ uri: qrCode ?? "" }} accessibilityLabel={I18n.t("qr_code")} style={styles.code} />
        </ScrollView>
      )}
    </FeedbackView>
  );
}

const styles = StyleSheet.create({
  content: { padding: "$edgeSpacing" },
  title: { fontSize: 16, lineHeight: 24, fontWeight: "bold" },
  text: { fontSize: 14, lineHeight: 20 },
  code: { alignSelf: "center", width: 200, height: 200, marginTop: 24 },
});
