import {
  type ComponentProps,
  type ComponentType,
  createElement,
  type JSXElementConstructor,
  lazy,
  useEffect,
  useLayoutEffect,
  useState,
} from "react";
import { Platform } from "react-native";

export type LazyComponent<Props> = ComponentType<Props> & { preload: () => Promise<unknown> };

type Load<Props> = () => Promise<ComponentType<Props>>;

/**
 * The components of a module that loads when the first of them is drawn, within a `<Suspense>`. Screens are loaded so, and
 * whatever else is too large for the start.
 *
 *     const part = partsOf(() => import("./screens"));
 *     const Weather = part("Weather");
 *
 * What belongs together is in one module: the bundler puts what two of them share into the file that every start in a
 * browser loads.
 */
// biome-ignore lint/suspicious/noExplicitAny: any component
export const partsOf = <Parts extends { [Name in keyof Parts]: JSXElementConstructor<any> }>(
  load: () => Promise<Parts>,
) => {
  return <Name extends keyof Parts>(name: Name) =>
    loadable(async () => (await load())[name] as ComponentType<ComponentProps<Parts[Name]>>);
};

function loadable<Props extends object>(load: Load<Props>): LazyComponent<Props> {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    loaded = await load();
    return loaded;
  };
  const fetched = () =>
    lazy(async () => ({ default: await preload().catch(failed) })) as unknown as ComponentType<Props>;
  // React keeps the result of a fetch for good. After a failure, the next component that is drawn fetches the code again.
  const failed = (reason: unknown) =>
    // biome-ignore lint/correctness/noComponentHookFactories: made once for each failure
    function Failed() {
      useLayoutEffect(() => {
        Later = fetched();
        throw reason;
      }, []);
      return null;
    };
  let Later = Platform.OS === "web" ? fetched() : read(preload);
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each component, at module level
  function Loadable(props: Props) {
    const [Now] = useState(() => loaded ?? Later);
    return createElement(Now, props);
  }
  return Object.assign(Loadable, { preload });
}

/** For phones. A `<Suspense>` would hold the code back for a third of a second, and the screen would slide in empty. */
function read<Props extends object>(load: Load<Props>): ComponentType<Props> {
  // biome-ignore lint/correctness/noComponentHookFactories: as above
  return function Read(props: Props) {
    const [Loaded, setLoaded] = useState<ComponentType<Props>>();
    const [failure, setFailure] = useState<{ reason: unknown }>();
    useEffect(() => {
      load().then(
        (component) => setLoaded(() => component),
        (reason) => setFailure({ reason }),
      );
    }, []);
    if (failure) throw failure.reason;
    return Loaded ? createElement(Loaded, props) : null;
  };
}
