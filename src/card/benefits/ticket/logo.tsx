import { pictures } from "@assets/pictures";
import { useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { glide } from "@/ui/motion";
import { useTime } from "@/ui/screen/use-time";

const TURN = 3000;

/** The logo of the city's transport. It turns, so an inspector can tell the app from a screenshot. */
export function Logo() {
  const turn = Math.floor(useTime(TURN).toMillis() / TURN);
  const [angle] = useState(() => new Animated.Value(0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each turn
  useEffect(() => {
    angle.setValue(0);
    const turning = glide(angle, 1, { duration: 800 });
    turning.start();
    return () => turning.stop();
  }, [turn]);
  const rotateY = angle.interpolate({
    inputRange: [0, 0.5, 0.5, 1],
    outputRange: ["0deg", "90deg", "-90deg", "0deg"],
  });
  return (
    <Animated.Image
      source={pictures["card/transport"]}
      style={[styles.logo, { transform: [{ perspective: 600 }, { rotateY }] }]}
      accessible={false}
    />
  );
}

const styles = StyleSheet.create({ logo: { width: 130, height: 130 } });
