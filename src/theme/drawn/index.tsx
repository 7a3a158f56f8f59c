import type { FunctionComponent } from "react";
import { View } from "react-native";
import type { SvgProps } from "react-native-svg";
import { useLoaded } from "../useLoaded";

export type DrawnIcon = FunctionComponent<SvgProps>;

const load = () => import("./food").then(({ drawings }) => drawings);
type DrawingName = keyof Awaited<ReturnType<typeof load>>;

/** A component whose drawing comes when it is first shown; until then it keeps the place free. */
export function drawn(name: DrawingName, width: number, height: number): DrawnIcon {
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each icon, when the theme loads
  return function Drawn(props) {
    const Drawing = useLoaded(load)?.[name];
    if (Drawing) return <Drawing {...props} />;
    return <View style={{ width: Number(props.width) || width, height: Number(props.height) || height }} />;
  };
}
