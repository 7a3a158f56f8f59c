/*
 * Draws several content modules as one row and passes news of its visibility on to each. The
 * parent holds a single ref; behind it an array keeps the modules' own refs by position.
 */
import { type Ref, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import type { CmsModuleItem } from "../../../cms/CmsPage";
import { Module, type ModuleProps } from "../../../cms/Module";
import type { ViewableRow } from "../../../kit/ViewableItemsHandler";
import { StyleSheet } from "../../../theme/StyleSheet";

type Place = Omit<ModuleProps, "item" | "ref">;

/** Modules that share a row, one under the other. They are seen together. */
export function CmsGroup({
  ref,
  items,
  ...place
}: Place & { ref: Ref<ViewableRow>; items: readonly CmsModuleItem[] }) {
  const modules = useRef<(ViewableRow | null)[]>([]);
  useImperativeHandle(
    ref,
    () => ({
      // Reads the array when called, not when made, so the handle can be built once with no
      // dependencies.
      onViewableChanged: (isViewable) => {
        for (const module of modules.current) module?.onViewableChanged?.(isViewable);
      },
      onTrackingChange: (isTrackable) => {
        for (const module of modules.current) module?.onTrackingChange?.(isTrackable);
      },
    }),
    [],
  );
  return (
    <View style={styles.group}>
      {items.map((item, position) => (
        <Module
          key={position}
          ref={(module) => {
            // React passes null when a module leaves; the optional calls above then skip its
            // place.
            modules.current[position] = module;
          }}
          {...place}
          item={item}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ group: { paddingHorizontal: 16 } });
