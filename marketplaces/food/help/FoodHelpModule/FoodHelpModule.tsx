/*
 * Picks the block for a help module by its type and hands it the props it needs. Types and
 * components meet in one table, so a new kind needs an entry there. Around the block goes the
 * outer spacing that the item asks for.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodHelpModuleTypes as Types } from "../../FoodConstants";
import { ButtonsWrapper } from "./ButtonsWrapper";
import { DescriptionInput } from "./DescriptionInput";
import { Feedback } from "./Feedback";
import type { FoodHelpModuleProps } from "./FoodHelpModuleProps";
import { ImageUploader } from "./ImageUploader";
import { ItemsSelector } from "./ItemsSelector";
import { NavigationLink } from "./NavigationLink";
import { Options } from "./Options";
import { SubmitButton } from "./SubmitButton";

/**
 * The entries are called as plain functions, not rendered as components, so a hook in one would
 * run as part of FoodHelpModule. State belongs in the components they return.
 */
const blocks: Readonly<Record<string, (props: FoodHelpModuleProps) => ReactNode>> = {
  [Types.NavigationLink]: ({ item, navigateToScreen }) => (
    <NavigationLink data={item} navigateToScreen={navigateToScreen} />
  ),
  [Types.HtmlParagraph]: ({ item }) => (
    <HtmlView value={item.text} stylesheet={{ p: styles.paragraphTextStyle }} style={styles.paragraph} />
  ),
  // The buttons get all other props too, as the chat tags are made from them.
  [Types.Buttons]: ({ item, ...rest }) => <ButtonsWrapper data={item} {...rest} />,
  [Types.SingleOptionsSelector]: ({ item, onChange }) => <Options data={item} onChange={onChange} />,
  [Types.MultiOptionsSelector]: ({ item, onChange }) => <ItemsSelector data={item} onChange={onChange} />,
  [Types.TextInput]: ({ item, onChange }) => <DescriptionInput data={item} onChange={onChange} />,
  [Types.ImageUploader]: ({ item, onChange, onUpload, navigator }) => (
    <ImageUploader data={item} {...{ onChange, onUpload, navigator }} />
  ),
  [Types.Separator]: () => <View style={styles.separator} />,
  [Types.FormButton]: ({ item, onSubmit, isFormValid }) => (
    <SubmitButton data={item} onPress={onSubmit} isFormValid={isFormValid} />
  ),
  [Types.Response]: ({ item, navigator, screenCode }) => (
    <Feedback data={item} navigator={navigator} screenCode={screenCode} />
  ),
};

/** One part of a help page. Kinds that this app doesn't know show nothing. */
export function FoodHelpModule(props: FoodHelpModuleProps) {
  const { type, displayDetails } = props.item;
  // Inherited names are kept out: a type of "constructor" would otherwise find a function on the
  // prototype and call it. Leaving here also avoids an empty view with margins.
  if (!Object.hasOwn(blocks, type)) return null;
  const { top = 0, bottom = 0 } = displayDetails?.outerSpacing ?? {};
  // Responses and sticky submit buttons get no margins, whatever outerSpacing says. With { top: 8
  // } another block gets 8 above and 0 below.
  const isFree = type === Types.Response || (type === Types.FormButton && displayDetails?.isSticky);
  return (
    <View style={isFree ? undefined : { marginTop: top, marginBottom: bottom }}>{blocks[type]?.(props)}</View>
  );
}

const styles = StyleSheet.create({
  paragraph: { paddingHorizontal: "$edgeSpacing" },
  paragraphTextStyle: { fontSize: "$appFontSubhead", lineHeight: 21 },
  separator: { height: 8, backgroundColor: "$lightGrayColor" },
});
