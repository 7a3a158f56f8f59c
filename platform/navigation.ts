import type { ComponentType } from "react";

/** What a screen asks of the bars around it. Later merges win, member by member. */
export interface ScreenOptions {
  topBar?: TopBarOptions;
  bottomTabs?: BottomTabsOptions;
  bottomTab?: BottomTabOptions;
  statusBar?: { backgroundColor?: string; style?: "dark" | "light"; drawBehind?: boolean; visible?: boolean };
  layout?: {
    backgroundColor?: string;
    componentBackgroundColor?: string;
    direction?: "ltr" | "rtl";
    orientation?: readonly string[];
  };
  modalPresentationStyle?: "overCurrentContext" | "fullScreen" | "pageSheet" | "formSheet";
  modal?: { swipeToDismiss?: boolean };
  overlay?: { interceptTouchOutside?: boolean; handleKeyboardEvents?: boolean };
  animations?: {
    setRoot?: TransitionOptions;
    setStackRoot?: TransitionOptions;
    push?: TransitionOptions;
    pop?: TransitionOptions;
    showModal?: TransitionOptions;
    dismissModal?: TransitionOptions;
  };
  popGesture?: boolean;
  hardwareBackButton?: { popStackOnPress?: boolean; dismissModalOnPress?: boolean };
}

export interface TransitionOptions {
  enabled?: boolean;
  waitForRender?: boolean;
  content?: {
    alpha?: { from: number; to: number; duration?: number };
    /** From above or below, in points. */
    translationY?: { from: number; to: number; duration?: number };
  };
}

export interface TopBarOptions {
  visible?: boolean;
  drawBehind?: boolean;
  height?: number;
  elevation?: number;
  borderHeight?: number;
  noBorder?: boolean;
  scrollEdgeAppearance?: { active?: boolean; noBorder?: boolean };
  background?: { color?: string };
  title?: {
    text?: string;
    color?: string;
    fontFamily?: string;
    fontSize?: number;
    alignment?: "center" | "fill" | "right";
    component?: NamedComponent & { alignment?: "center" | "fill" };
  };
  leftButtons?: readonly TopBarButton[];
  rightButtons?: readonly TopBarButton[];
}

export interface NamedComponent {
  name: string;
  id?: string;
  passProps?: object;
}

export interface TopBarButton {
  id: string;
  text?: string;
  /** Spoken by screen readers; icons have no text of their own. */
  accessibilityLabel?: string;
  color?: string;
  fontFamily?: string;
  fontSize?: number;
  icon?: unknown;
  disableIconTint?: boolean;
  enabled?: boolean;
  component?: NamedComponent;
}

export interface BottomTabsOptions {
  currentTabIndex?: number;
  visible?: boolean;
  drawBehind?: boolean;
  /** The outer set of nested tabs never shows its bar. */
  isCustomHiddenBottomTabs?: boolean;
  titleDisplayMode?: "alwaysShow" | "showWhenActive" | "alwaysHide";
  translucent?: boolean;
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
  shadow?: { opacity?: number; color?: string; radius?: number };
}

export interface BottomTabOptions {
  text?: string;
  icon?: unknown;
  selectedIcon?: unknown;
  fontFamily?: string;
  fontWeight?: string;
  fontSize?: number;
  selectedFontSize?: number;
  textColor?: string;
  selectedTextColor?: string;
  badge?: string;
  badgeColor?: string;
  selectTabOnPress?: boolean;
}

export interface ComponentLayout {
  name: string;
  id?: string;
  passProps?: object;
  options?: ScreenOptions;
}

export interface ContainerLayout {
  id?: string;
  children: readonly Layout[];
  options?: ScreenOptions;
}

export type Layout =
  { component: ComponentLayout } | { stack: ContainerLayout } | { bottomTabs: ContainerLayout };

/** A registered screen. The host asks for its static options before it shows it. */
export type HostedScreen = ComponentType<{ componentId: string }> & {
  options?: (passProps: Record<string, unknown>) => ScreenOptions;
  /** Loads what the screen would otherwise load once it shows. It may be shown before, and after a failure. */
  prepare?: () => Promise<void>;
};

export interface Subscription {
  remove(): void;
}

export interface ScreenEvent {
  componentId: string;
  componentName: string;
}

export interface TabSelectedEvent {
  selectedTabIndex: number;
  unselectedTabIndex: number;
  /** The tab set it happened in, and the ids of the screens heading its tabs. */
  bottomTabsId: string;
  rootComponentIds: readonly string[];
}

export interface TabPressedEvent {
  tabIndex: number;
  bottomTabsId: string;
  rootComponentIds: readonly string[];
}

/**
 * The native host that draws screens. Screens are opened by name and known by the id that the host
 * gives each instance; an id of a screen also stands for the stack, modal or tab set that holds it.
 * Opening an unknown name rejects. What was to open in a stack that is gone by then answers
 * nothing.
 */
export interface NavigationHost {
  /** `load` runs when the screen is first opened. */
  registerComponent(name: string, load: () => Promise<HostedScreen>): void;
  /** `register` runs when a screen is to open that isn't registered yet, and registers it. */
  registerOthers(register: () => Promise<void>): void;
  setDefaultOptions(options: ScreenOptions): void;
  setRoot(layout: { root: Layout }): Promise<unknown>;
  push(componentId: string, layout: Layout): Promise<unknown>;
  pop(componentId: string, options?: ScreenOptions): Promise<unknown>;
  popToRoot(componentId: string): Promise<unknown>;
  setStackRoot(componentId: string, layout: Layout): Promise<unknown>;
  showModal(layout: Layout): Promise<unknown>;
  dismissModal(componentId: string, options?: ScreenOptions): Promise<unknown>;
  dismissAllModals(options?: ScreenOptions): Promise<unknown>;
  /** Those that are on their way out don't count. */
  countModals(): number;
  showOverlay(layout: Layout): Promise<unknown>;
  dismissOverlay(componentId: string): Promise<unknown>;
  dismissAllOverlays(): Promise<unknown>;
  mergeOptions(componentId: string, options: ScreenOptions): void;
  /** Merges properties into a screen that is open, seen or not, and draws it again with them. */
  updateProps(componentId: string, props: object): void;
  constants(): Promise<{ topBarHeight: number; statusBarHeight: number; bottomTabsHeight: number }>;
  onAppLaunched(listener: () => void): Subscription;
  onScreenAppeared(listener: (event: ScreenEvent) => void): Subscription;
  onScreenDisappeared(listener: (event: ScreenEvent) => void): Subscription;
  /** Also reported when the visible tab is pressed again: both positions are then the same. */
  onTabSelected(listener: (event: TabSelectedEvent) => void): Subscription;
  /** A press on a tab whose `selectTabOnPress` is false. */
  onTabPressed(listener: (event: TabPressedEvent) => void): Subscription;
  onButtonPressed(listener: (event: { componentId: string; buttonId: string }) => void): Subscription;
  onModalDismissed(listener: (event: ScreenEvent) => void): Subscription;
}
