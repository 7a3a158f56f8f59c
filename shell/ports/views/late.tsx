import { type ComponentType, useEffect, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

interface Styled {
  style?: StyleProp<ViewStyle>;
}

interface Code<Props> {
  load: () => Promise<{ default: ComponentType<Props> }>;
  Loaded?: ComponentType<Props>;
}

function LateView<Props extends Styled>({ code, props }: { code: Code<Props>; props: Props }) {
  const [, redraw] = useState(false);
  useEffect(() => {
    if (code.Loaded) return;
    let isHere = true;
    const ask = async () => {
      try {
        code.Loaded = (await code.load()).default;
        if (isHere) redraw(true);
      } catch {
        // Comes once the phone is online again, or the view is shown anew.
      }
    };
    void ask();
    window.addEventListener("online", ask);
    return () => {
      isHere = false;
      window.removeEventListener("online", ask);
    };
  }, [code]);
  const { Loaded } = code;
  return Loaded ? <Loaded {...props} /> : <View style={props.style} />;
}

/**
 * A heavy view, whose code comes when it is first shown. Until then its place is kept, also where the phone is offline:
 * an animation that doesn't come must not take an order's screen with it.
 */
export function late<Props extends Styled>(load: Code<Props>["load"]): ComponentType<Props> {
  const code: Code<Props> = { load };
  return (props) => <LateView code={code} props={props} />;
}
