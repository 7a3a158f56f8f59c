import { SafeArea } from "../device/SafeArea";
import { mainVariables, type StyleVariable } from "./StyleSheet";
import { StyleSheets, type StyleVariables } from "./StyleSheets";
import { getMethodsMap } from "./themePart";

type PartClass<Part> = new () => Part;

/** Style sheets with the main theme's variables, and a marketplace's own over them. */
export function marketplaceStyleSheets<Metrics extends object, Colors extends object>(
  Metrics: PartClass<Metrics>,
  Colors: PartClass<Colors>,
) {
  type Own = Extract<keyof Metrics | keyof Colors, string>;
  return new StyleSheets<StyleVariable | Own>(() => ({
    ...mainVariables(),
    ...getMethodsMap(new Metrics()),
    ...getMethodsMap(new Colors()),
  }));
}

type Parts<Classes> = { [Name in keyof Classes]: Classes[Name] extends PartClass<infer Part> ? Part : never };

/** A theme manager of the same shape as the main one, with the parts and the sheets of a marketplace. */
export function marketplaceThemeManager<Classes extends Record<string, PartClass<object>>>(
  classes: Classes,
  styleSheet: { build(): void; readVariables: () => StyleVariables },
) {
  const makeParts = () =>
    Object.fromEntries(Object.entries(classes).map(([name, Part]) => [name, new Part()])) as Parts<Classes>;
  const manager = {
    styleSheet,
    /** Unset until the marketplace starts. */
    currentTheme: undefined as Parts<Classes> | undefined,
    themeVariableForStyle: styleSheet.readVariables,
    init(): void {
      manager.currentTheme = makeParts();
    },
    /** The insets must be known before sheets are built from them. */
    async configure(): Promise<void> {
      await SafeArea.init();
      manager.init();
      try {
        styleSheet.build();
      } catch {
        // The sheets keep the variables that they had.
      }
    },
  };
  for (const name of Object.keys(classes)) {
    Object.defineProperty(manager, name, { get: () => (manager.currentTheme ?? makeParts())[name] });
  }
  return manager as typeof manager & Readonly<Parts<Classes>>;
}
