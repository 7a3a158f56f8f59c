import {
  type ComponentType,
  type Ref,
  useCallback,
  useLayoutEffect,
  useMemo,
  useReducer,
  useRef,
} from "react";
import { createTransformValue } from "react-native-web/dist/exports/StyleSheet/preprocess";
import AnimatedProps from "react-native-web/dist/vendor/react-native/Animated/nodes/AnimatedProps";

/** Moves and fades an element. Answers false when anything else is animated, too, and nothing was done. */
function write(
  element: unknown,
  { style = {}, ...otherProps }: ReturnType<AnimatedProps["__getAnimatedValue"]>,
) {
  const { transform, opacity, ...otherStyles } = style;
  const hasOthers = Object.keys(otherProps).length + Object.keys(otherStyles).length > 0;
  if (hasOthers || !(element instanceof HTMLElement)) return false;
  if (transform) element.style.transform = createTransformValue(transform);
  if (opacity !== undefined) element.style.opacity = String(opacity);
  return true;
}

/**
 * A component whose props may hold animated values. The library's own draws the component again at each frame of
 * each animation; here, as on a phone, motion and fading don't pass through React.
 */
export function createAnimatedComponent<Props extends object>(Component: ComponentType<Props>) {
  return function AnimatedComponent(props: Props & { ref?: Ref<unknown> }) {
    const { ref } = props;
    const [, redraw] = useReducer((count: number) => count + 1, 0);
    const element = useRef<unknown>(null);
    const node = useMemo(() => {
      const made: AnimatedProps = new AnimatedProps(props, () => {
        if (!write(element.current, made.__getAnimatedValue())) redraw();
      });
      return made;
    }, [props]);

    const attached = useRef<AnimatedProps>(undefined);
    useLayoutEffect(() => {
      // A value that nobody listens to stops its animation: the new props come before the old ones go.
      node.__attach();
      attached.current?.__detach();
      attached.current = node;
    }, [node]);
    useLayoutEffect(
      () => () => {
        attached.current?.__detach();
        attached.current = undefined;
      },
      [],
    );

    const setElement = useCallback(
      (instance: unknown) => {
        element.current = instance;
        if (typeof ref === "function") return ref(instance);
        if (ref) ref.current = instance;
      },
      [ref],
    );
    return <Component {...(node.__getValue() as Props)} ref={setElement} />;
  };
}
