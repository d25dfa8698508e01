import { useEvent, useEventListener } from "expo";
import { useVideoPlayer } from "expo-video";
import { useEffect, useRef, useState } from "react";
import { escaped } from "../html/address";

export type Film = ReturnType<typeof useFilm>;

/** Plays a film by itself, unless something else is in front. Times are in seconds. */
export function useFilm(address: string, isInFront: boolean) {
  const player = useVideoPlayer(escaped(address), (created) => {
    created.timeUpdateEventInterval = 0.25;
  });
  const { status } = useEvent(player, "statusChange", { status: player.status });
  const [time, setTime] = useState(0);
  useEventListener(player, "timeUpdate", ({ currentTime }) => setTime(currentTime));

  const [isPaused, setPaused] = useState(false);
  const hasEnded = useRef(false);
  useEventListener(player, "playToEnd", () => {
    hasEnded.current = true;
    setPaused(true);
  });
  const isRunning = isInFront && !isPaused;
  const canRun = status !== "idle" && status !== "error";
  useEffect(() => {
    if (!canRun) return;
    if (isRunning) player.play();
    else player.pause();
  }, [player, canRun, isRunning]);

  const seek = (seconds: number) => {
    hasEnded.current = false;
    player.currentTime = seconds;
    setTime(seconds);
  };
  return {
    player,
    status,
    time,
    // A browser doesn't know the duration at first, and sometimes never.
    duration: Number.isFinite(player.duration) ? player.duration : 0,
    isPaused,
    setPaused,
    seek,
    /** After its end the film begins anew. */
    play() {
      if (hasEnded.current) seek(0);
      setPaused(false);
    },
  };
}
