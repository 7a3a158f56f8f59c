/*
 * Draws a titled group of links that opens and closes when its header is pressed. The exported
 * component lets through props that have a section and hands them to an inner one, which holds the
 * open or closed state and draws the header and the links. A press on a link goes to ModuleHelper
 * with the page's context, the link itself as the item and its address.
 */
import { memo } from "react";
import { View } from "react-native";
import { Collapsible } from "../../../kit/Collapsible";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { Frame } from "../../CmsPage";
import { ModuleHelper } from "../../ModuleHelper";
import type { LinkContext } from "../../moduleTable";
import { useRowState } from "../../useRowState";

interface SectionLink {
  linkText?: string;
  linkUrl?: string;
  /** Where there is no `linkUrl`. */
  url?: string;
}

export interface LinkSection {
  title?: string;
  /**
   * Holes are allowed and draw nothing. The keys are positions in this list with the holes
   * counted, so a hole doesn't shift the keys of the links after it.
   */
  sectionLinks?: readonly (SectionLink | null | undefined)[];
}

/** One collapsible group of links for each section. */
export interface StaticNavigation extends Frame {
  sections?: readonly LinkSection[];
}

export interface CollapsibleSectionProps extends LinkContext {
  section?: LinkSection;
}

/**
 * `page` is what remains of the props once the section is taken out, and it is spread into every
 * link press. A link's address is its `linkUrl`, or its `url` where the first is missing or empty.
 */
function Section({ section, ...page }: CollapsibleSectionProps & { section: LinkSection }) {
  // The state is asked for by the section's record and a name, and begins as collapsed. The record
  // must exist here, which is why the check for it stands in the component outside.
  const [isCollapsed, setCollapsed] = useRowState(section, "isCollapsed", true);
  const { plus, minus } = ThemeManager.icons;
  return (
    <View style={styles.section}>
      <Touchable
        accessibilityLabel={section.title}
        accessibilityState={{ expanded: !isCollapsed }}
        onPress={() => setCollapsed(!isCollapsed)}
        style={styles.header}
      >
        <Text style={styles.title}>{section.title}</Text>
        <Image source={isCollapsed ? plus() : minus()} style={styles.icon} />
      </Touchable>
      <Collapsible isCollapsed={isCollapsed}>
        <View style={styles.links}>
          {section.sectionLinks?.map((link, index) =>
            link ? (
              <Touchable
                key={index}
                accessibilityLabel={link.linkText}
                accessibilityRole="link"
                onPress={() =>
                  ModuleHelper.handlePress({ ...page, item: link, linkUrl: link.linkUrl || link.url })
                }
                style={styles.link}
              >
                <Text style={styles.linkText}>{link.linkText}</Text>
              </Touchable>
            ) : null,
          )}
        </View>
      </Collapsible>
    </View>
  );
}

/** A title that opens a group of links and closes it again. */
export const CollapsibleSection = memo(function CollapsibleSection(props: CollapsibleSectionProps) {
  // The check can't move into Section below its hook, since the hook already takes the section.
  // Naming `section` again after the spread gives Section the type without undefined.
  return props.section ? <Section {...props} section={props.section} /> : null;
});

/**
 * A header is at least 48 high and a link at least 44, so short texts still leave room for a
 * finger.
 */
const styles = StyleSheet.create({
  section: { backgroundColor: "$whiteColor", borderTopWidth: 1, borderColor: "$borderColor" },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 48,
    paddingHorizontal: "$edgeSpacing",
    backgroundColor: "$lightGrayColor",
  },
  title: { fontSize: 14, fontWeight: "bold" },
  icon: { width: 16, height: 16 },
  links: { borderTopWidth: 1, borderColor: "$borderColor", paddingVertical: 4 },
  link: { minHeight: 44, justifyContent: "center", paddingHorizontal: "$edgeSpacing" },
  linkText: { fontSize: 13, textAlign: "left", color: "$darkGrayColor" },
});
