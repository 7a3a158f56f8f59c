/*
 * Draws a screen's header: left buttons, title, right buttons. The title and each button can be a
 * component that the app has registered by name, or else plain text or an icon. Platform defaults
 * fill in what the options leave open, and a press on a plain button goes to the host, which tells
 * the app by an event.
 */
import { memo } from "react";
import { Platform } from "react-native";
import type { TopBarButton, TopBarOptions } from "../../platform";
import { barHeights } from "./bars";
import type { Direction } from "./Directed";
import type { BrowserNavigation } from "./host";
import { Icon } from "./Icon";
import { NamedComponent } from "./NamedComponent";

interface Props {
  host: BrowserNavigation;
  screenId: string;
  /** Its title names the screen by it. */
  titleId: string;
  options: TopBarOptions | undefined;
  /** The room above it. */
  inset: number;
  direction: Direction;
}

export const TopBar = memo(function TopBar(props: Props) {
  // A screen without top bar options still gets a header, with the default height and a white
  // background.
  const { host, screenId, titleId, options = {}, inset, direction } = props;
  const { title, leftButtons = [], rightButtons = [], background } = options;
  const isIOS = Platform.OS === "ios";
  // The alignment of a title component wins over that of the title, and the platform's default
  // comes last.
  const alignment = title?.component?.alignment ?? title?.alignment ?? (isIOS ? "center" : "fill");
  // Each platform has its own measure: `borderHeight` on iOS, `elevation` elsewhere. Only an exact
  // 0 counts, so an unset value keeps the edge.
  const isFlat = options.noBorder || (isIOS ? options.borderHeight === 0 : options.elevation === 0);
  // React tells the buttons apart by id, so ids must not repeat within one side.
  const draw = (buttons: readonly TopBarButton[]) =>
    buttons.map((button) => <BarButton key={button.id} button={button} {...{ host, screenId, direction }} />);
  return (
    <header
      className="nav-top-bar"
      data-align={alignment}
      data-ios={isIOS || undefined}
      data-untitled={!title?.component && !title?.text ? "" : undefined}
      data-flat={isFlat || undefined}
      style={{
        paddingTop: inset,
        height: options.height ?? barHeights().topBarHeight,
        background: background?.color ?? "white",
      }}
    >
      <div className="nav-buttons">{draw(leftButtons)}</div>
      <div id={titleId} className="nav-title">
        {title?.component ? (
          <NamedComponent component={title.component} {...{ host, screenId, direction }} />
        ) : (
          title?.text && (
            <h1 style={{ color: title.color, fontFamily: title.fontFamily, fontSize: title.fontSize }}>
              {title.text}
            </h1>
          )
        )}
      </div>
      <div className="nav-buttons">{draw(rightButtons)}</div>
    </header>
  );
});

interface BarButtonProps extends Pick<Props, "host" | "screenId" | "direction"> {
  button: TopBarButton;
}

function BarButton({ host, screenId, direction, button }: BarButtonProps) {
  const { id, text, icon, component, color } = button;
  // A component takes the place of the whole button: icon, text and colour are ignored, and no
  // press handler is attached here.
  if (component) return <NamedComponent {...{ host, screenId, direction, component }} />;
  // The icon wins over the text, which then still serves as the label if no other is given; the id
  // is the last resort. An unset `enabled` leaves the button usable.
  return (
    <button
      type="button"
      className="nav-button"
      data-button={id}
      disabled={button.enabled === false}
      aria-label={button.accessibilityLabel ?? text ?? id}
      style={{ color, fontFamily: button.fontFamily, fontSize: button.fontSize }}
      onClick={() => host.pressButton(screenId, id)}
    >
      {icon ? <Icon icon={icon} tint={button.disableIconTint ? undefined : color} /> : text}
    </button>
  );
}
