import * as Speech from "expo-speech";
import { expect, test, vi } from "vitest";
import { speak, stopSpeaking } from ".";

vi.mock("expo-speech", () => ({ speak: vi.fn(), stop: vi.fn() }));

test("a text that was stopped before its beginning isn't read", () => {
  stopSpeaking();
  const begin = () => vi.mocked(Speech.speak).mock.lastCall?.[1]?.onStart?.();
  speak("Most Solny", "pl", () => {});
  begin();
  expect(Speech.stop).not.toHaveBeenCalled();

  speak("Port", "pl", () => {});
  stopSpeaking();
  begin();
  expect(Speech.stop).toHaveBeenCalledTimes(2);
});

test("without a voice, reading aloud ends after a time-out", () => {
  vi.useFakeTimers();
  const onEnd = vi.fn();
  speak("Most Solny", "pl", onEnd);
  vi.advanceTimersByTime(10_000);
  expect(onEnd).toHaveBeenCalledOnce();
  vi.useRealTimers();
});

test("a long text is read to its end, sentence by sentence", () => {
  const onEnd = vi.fn();
  const sentence = `${"a".repeat(1999)}.`;
  speak(`${sentence} ${sentence} Koniec`, "pl", onEnd);
  const last = () => vi.mocked(Speech.speak).mock.lastCall ?? [];
  expect(last()[0]).toBe(sentence);
  last()[1]?.onDone?.();
  expect(last()[0]).toBe(` ${sentence} Koniec`);
  expect(onEnd).not.toHaveBeenCalled();
  last()[1]?.onDone?.();
  expect(onEnd).toHaveBeenCalledOnce();

  speak(`${sentence} ${sentence} Koniec`, "pl", onEnd);
  stopSpeaking();
  last()[1]?.onDone?.();
  expect(last()[0]).toBe(sentence);
});
