/*
 * Draws an optional header above a sideways scroller of links. Standard styles come first in each
 * style array and those worked out from the row's data after them, so a wish of the server wins
 * and anything unset keeps the standard look. Presses go to ModuleHelper with the page's context.
 */
import { memo } from "react";
import { ScrollView, View } from "react-native";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { ModuleHelper } from "../../ModuleHelper";
import type { LinkContext } from "../../moduleTable";
import { linkStyle, linkTextStyle, summaryStyle, type TextLinks, titleStyle } from "./looks";
import { styles } from "./styles";

export interface TextLinkModuleProps extends LinkContext {
  data: TextLinks;
}

/** A title, a summary, and links to move through sideways. */
export const TextLinkModule = memo(function TextLinkModule({ data, ...page }: TextLinkModuleProps) {
  // Without links the scroller is drawn empty. Links with no text are filtered out before the keys
  // are given, so keys count only what is drawn. A link with a text but no address still shows,
  // but is disabled.
  const { titleText, summaryText, links = [] } = data;
  return (
    <>
      {titleText || summaryText ? (
        <View style={styles.header}>
          {titleText ? (
            <Text accessibilityRole="header" style={[styles.title, titleStyle(data)]}>
              {titleText}
            </Text>
          ) : null}
          {summaryText ? <Text style={[styles.summary, summaryStyle(data)]}>{summaryText}</Text> : null}
        </View>
      ) : null}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.links}>
        {links
          .filter((link) => link?.linkText)
          .map((link, index) => (
            <Touchable
              key={index}
              accessibilityLabel={link.linkText}
              accessibilityRole="link"
              disabled={!link.linkUrl}
              onPress={() => ModuleHelper.handlePress({ ...page, item: link, linkUrl: link.linkUrl })}
              style={[styles.link, linkStyle(data)]}
            >
              <Text style={[styles.linkText, linkTextStyle(data)]}>{link.linkText}</Text>
            </Touchable>
          ))}
      </ScrollView>
    </>
  );
});
