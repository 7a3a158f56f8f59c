import { useState } from "react";
import { Platform, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { TextInput } from "../../kit/TextInput";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  text: string;
  disabled: boolean;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
  onImageUploadPressed: () => void;
  style?: StyleProp<ViewStyle>;
}

const highest = 100;

/** Where the customer writes; as long as nothing is written, a photo can be sent instead. */
export function MessageInput(props: Props) {
  const { text, disabled, onChangeText, onSubmit, onImageUploadPressed } = props;
  const { cameraGrey, sendMessage } = ThemeManager.icons;
  // Arabic letters reach further down there.
  const lowest = Platform.OS === "android" && I18n.isRTL() ? 36 : 32;
  const placeholder = I18n.t("return_message_placeholder");
  const [textHeight, setTextHeight] = useState(lowest);
  const height = text ? Math.min(Math.max(textHeight, lowest), highest) : lowest;
  const canSend = text.length > 0 && !disabled;
  return (
    <View style={[styles.bar, props.style]}>
      <View style={[styles.field, disabled && styles.disabledField]}>
        <TextInput
          accessibilityLabel={placeholder}
          multiline
          editable={!disabled}
          value={text}
          onContentSizeChange={({ nativeEvent }) => setTextHeight(nativeEvent.contentSize.height)}
          onChangeText={onChangeText}
          placeholder={placeholder}
          placeholderTextColor={ThemeManager.colors.steelColor()}
          style={[styles.input, { height }]}
        />
        {text.length === 0 ? (
          <Touchable
            accessibilityLabel={I18n.t("return_message_photo")}
            disabled={disabled}
            onPress={onImageUploadPressed}
          >
            <Image source={cameraGrey()} style={styles.barIcon} />
          </Touchable>
        ) : null}
      </View>
      <Touchable accessibilityLabel={I18n.t("return_message_send")} disabled={!canSend} onPress={onSubmit}>
        <Image source={sendMessage()} style={[styles.barIcon, !canSend && styles.disabledIcon]} />
      </Touchable>
    </View>
  );
}
