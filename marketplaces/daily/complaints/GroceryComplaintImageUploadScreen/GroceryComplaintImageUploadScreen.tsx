/*
 * Gathers a description and photos for a complaint, both optional, and sends them with the order
 * number and the items from the step before. The outer component puts the form inside
 * OfGroceryCustomer; the form keeps the words and photos in its own state and gets `send` and
 * `isSending` from useComplaint. While a complaint is being sent the text can't be edited, Photos
 * is told that it is fixed and the button shows that it is loading.
 */
import { useState } from "react";
import { View } from "react-native";
import type { PickedPhoto } from "../../../../platform";
import { I18n } from "../../../../src/i18n/I18n";
import { KeyboardAwareView } from "../../../../src/kit/KeyboardAwareView";
import { ScrollView } from "../../../../src/kit/ScrollView";
import { Text } from "../../../../src/kit/Text";
import { TextInput } from "../../../../src/kit/TextInput";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { GroceryModal } from "../../GroceryModalHeader";
import { OfGroceryCustomer } from "../../OfGroceryCustomer";
import { ContinueButton } from "../../orders/ContinueButton";
import { stepStyles } from "../../orders/stepStyles";
import type { GroceryComplaintItem } from "../GroceryComplaintData";
import { Photos } from "./Photos";
import { styles } from "./styles";
import { useComplaint } from "./useComplaint";

export interface GroceryComplaintImageUploadScreenProps extends ScreenProps {
  orderNr: string;
  /**
   * Units with their reason codes, as the step before derived them; they are sent on unchanged.
   */
  items: readonly GroceryComplaintItem[];
}

/**
 * Shared by the field's limit and the counter beside the label, so the counter turns to its full
 * style just when typing stops. The counter uses the string's length, in which many emoji count as
 * two or more.
 */
const mostLetters = 500;

/** A complaint's last step: words and photos, for whoever has some. */
export const GroceryComplaintImageUploadScreen = (props: GroceryComplaintImageUploadScreenProps) => (
  <OfGroceryCustomer
    navigator={props.navigator}
    headerTitle={I18n.t("grocery_complaint_photos_title")}
    shouldRenderBackButton
  >
    <WordsAndPhotos {...props} />
  </OfGroceryCustomer>
);

/**
 * Apart from the screen so that its state and useComplaint live inside OfGroceryCustomer and exist
 * only while that renders its children.
 */
function WordsAndPhotos(props: GroceryComplaintImageUploadScreenProps) {
  const { navigator, orderNr, items } = props;
  // Kept as typed and trimmed on sending: " torn bag " goes out as "torn bag", and spaces alone as
  // an empty string. The counter still includes those spaces.
  const [description, setDescription] = useState("");
  // Replaced as a whole: Photos hands the next list to the setter, and this one is not changed in
  // place.
  const [photos, setPhotos] = useState<readonly PickedPhoto[]>([]);
  const { isSending, send } = useComplaint(navigator);
  // Used twice, as the visible label and as the field's accessibility label, so that both say the
  // same.
  const label = I18n.t("grocery_complaint_description_label");
  return (
    <GroceryModal
      navigator={navigator}
      headerTitle={I18n.t("grocery_complaint_photos_title")}
      shouldRenderBackButton
    >
      <KeyboardAwareView style={stepStyles.screen}>
        <ScrollView
          withContentTopOffset={false}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={stepStyles.content}
        >
          <Text allowFontScaling style={stepStyles.description}>
            {I18n.t("grocery_complaint_photos_text")}
          </Text>
          <View style={styles.labels}>
            <Text allowFontScaling style={styles.label}>
              {label}
            </Text>
            <Text style={[styles.letters, description.length >= mostLetters && styles.full]}>
              {`${description.length}/${mostLetters}`}
            </Text>
          </View>
          <TextInput
            accessibilityLabel={label}
            multiline
            maxLength={mostLetters}
            editable={!isSending}
            value={description}
            onChangeText={setDescription}
            style={styles.description}
          />
          <Photos photos={photos} isFixed={isSending} onChange={setPhotos} navigator={navigator} />
        </ScrollView>
        <ContinueButton
          title={I18n.t("grocery_complaint_send")}
          isLoading={isSending}
          onPress={() => void send({ orderNr, items, description: description.trim(), photos })}
        />
      </KeyboardAwareView>
    </GroceryModal>
  );
}
