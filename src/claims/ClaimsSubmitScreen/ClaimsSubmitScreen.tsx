/*
 * Collects what a claim has to say about one item: a reason, a claim type and a note. The choices
 * live in local state; the choice button, the radio rows and the note block show them and report
 * changes back. Once all three are there, submit builds a single entry and pushes the address
 * screen with it. Nothing is sent to the server here, and onClaimSubmit is only handed on to the
 * next screen.
 */
import { useState } from "react";
import { View } from "react-native";
import type { AddressData } from "../../address/AddressData";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { KeyboardAwareView } from "../../kit/KeyboardAwareView";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { RadioRow } from "../../kit/RadioRow";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { ChoiceButton } from "../../returns/ChoiceButton";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { ClaimableItem, ClaimLimits, ClaimReason, ClaimType } from "../ClaimData";
import { ClaimItem } from "../ClaimItem";
import { NoteBlock } from "./NoteBlock";
import { styles } from "./styles";

export interface ClaimsSubmitScreenProps extends ScreenProps {
  item: ClaimableItem;
  reasons: readonly ClaimReason[];
  misc: ClaimLimits | undefined;
  addresses: readonly AddressData[];
  onClaimSubmit: () => void;
}

/** What is wrong with an item, and what its warranty should do about it. */
export const ClaimsSubmitScreen: ScreenComponent<ClaimsSubmitScreenProps> = (props) => {
  const { navigator, item, reasons, misc, addresses, onClaimSubmit } = props;
  const [selectedReason, setSelectedReason] = useState<ClaimReason>();
  // Holds the whole type, but rows are matched by claimTypeId. While it is undefined no row with
  // an id matches, so the group starts without a choice.
  const [selectedClaimType, setSelectedClaimType] = useState<ClaimType>();
  const [note, setNote] = useState("");
  // Without limits from the shop the minimum is 0, which lets an empty note pass, and max stays
  // undefined, which means no cap.
  const { min = 0, max } = misc?.comment_char_limit ?? {};
  // The length is counted untrimmed. With a minimum of 5, "four" keeps the button disabled, while
  // "five " passes because its trailing space counts.
  const isComplete = selectedReason && selectedClaimType && note.length >= min;

  const submit = () => {
    // Narrows both choices for the compiler. The note's length isn't checked again here; only the
    // disabled button holds back a short one.
    if (!selectedReason || !selectedClaimType) return;
    const { claimTypeId } = selectedClaimType;
    const entry = { claimTypeId, itemId: item.itemId, reasonCode: selectedReason.code, note };
    void navigator.push({
      screen: "zarn.ClaimsSelectAddressScreen",
      passProps: { addresses, items: [entry], onClaimSubmit },
    });
  };
  return (
    <KeyboardAwareView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <ClaimItem item={item} />
        <View style={styles.section}>
          <ChoiceButton
            navigator={navigator}
            list={reasons}
            selected={selectedReason}
            placeholder={I18n.t("select_reason")}
            icon={ThemeManager.icons.arrowRight}
            onSelect={setSelectedReason}
          />
        </View>
        <Text accessibilityRole="header" style={styles.title}>
          {I18n.t("select_claim_type")}
        </Text>
        <View role="radiogroup" aria-label={I18n.t("select_claim_type")}>
          {present(item.claimTypesAvailable).map((type) => (
            <TypeRow
              key={type.claimTypeId}
              type={type}
              isSelected={type.claimTypeId === selectedClaimType?.claimTypeId}
              onPress={() => setSelectedClaimType(type)}
            />
          ))}
        </View>
        <NoteBlock note={note} min={min} max={max} onChange={setNote} />
      </ScrollView>
      <View style={styles.footer}>
        <PrimaryButton title={I18n.t("submit_claim_request")} disabled={!isComplete} onPress={submit} />
      </View>
    </KeyboardAwareView>
  );
};

// A function, so the title is looked up when the options are asked for and not when the module
// loads.
ClaimsSubmitScreen.options = () => ({ topBar: { title: { text: I18n.t("file_new_claim") } } });

interface TypeRowProps {
  type: ClaimType;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Keeps no selection of its own: a press sets the one type in the screen's state, so choosing a
 * row deselects the one before. The expiry is shown as the server wrote it.
 */
function TypeRow({ type: { claimType, claimTypeExpiry }, isSelected, onPress }: TypeRowProps) {
  return (
    <RadioRow
      title={claimType}
      titleStyle={styles.bold}
      note={
        <Text>
          {I18n.t("claim_available_until")} <Text style={styles.expiry}>{claimTypeExpiry}</Text>
        </Text>
      }
      icon={<Image source={ThemeManager.icons.claimType()} style={styles.typeIcon} />}
      isSelected={isSelected}
      isMarkLast
      onPress={onPress}
      style={styles.type}
    />
  );
}
