/*
 * Draws dogs and cats whose looks follow from a number alone, so the same seed gives the same
 * animal again. The shared portrait() picks the colours and paints ground, body and collar, then
 * calls the drawing of the species for the head. Eyes, nose and mouth are common to both and sit
 * around the axis at 512.
 */
import { box, circle, colours, gradient, line, path, svg } from "./kit";

const furs: [fur: string, mark: string][] = [
  ["#b98556", "#8a5a3a"],
  ["#4a4a55", "#2e2e38"],
  ["#f1e2cc", "#c99a66"],
  ["#8f8f98", "#6b6b76"],
  ["#d98a4a", "#f6e3cb"],
  ["#6b4a36", "#e8d3b8"],
];
const grounds = [
  ["#8fd3e4", "#eef8f6"],
  ["#f7c9b0", "#fff3e0"],
  ["#9fc7b4", "#eaf5ec"],
  ["#c6b4dc", "#f5eefb"],
];

/**
 * The white glint is shifted the same way in both eyes, as if from one light, while the eyes
 * themselves mirror each other around 512.
 */
const eyes = (iris: string) =>
  [462, 562].map((x) => circle(x, 240, 17, iris) + circle(x, 240, 10, colours.night) + circle(x + 4, 235, 4, colours.white)).join("");

const nose = path("M488 286h48c4 0 6 5 3 9l-20 20c-4 4-10 4-14 0l-20-20c-3-4-1-9 3-9z", colours.night);
const mouth = line("M512 318v16M512 334c-10 18-34 18-42 4M512 334c10 18 34 18 42 4", colours.night, 6);

/**
 * The head is drawn after body and collar, so it covers the neck. The seed should be a whole
 * number from zero up, as a negative one finds no colours in the lists.
 */
const portrait = (seed: number, draw: (fur: string, mark: string) => string) => {
  // The fur changes with each seed, the ground with every second one. Seed 9 takes fur 9 % 6 = 3,
  // ground 4 % 4 = 0 and the plum collar of odd numbers. Furs and grounds together repeat after
  // 24.
  const [fur, mark] = furs[seed % furs.length] ?? ["", ""];
  return svg(
    1024,
    576,
    `<defs>${gradient("ground", grounds[(seed >> 1) % grounds.length] ?? [])}</defs>`,
    box(0, 0, 1024, 576, "url(#ground)"),
    path("M330 576c0-130 70-210 182-210s182 80 182 210z", fur),
    path("M420 410c50 40 134 40 184 0l-6 34c-50 30-122 30-172 0z", seed % 2 ? colours.plum : colours.river),
    circle(512, 452, 16, colours.amber),
    draw(fur, mark),
  );
};

/** Portraits of the shelter's animals; another number gives another one. */
export const pets: Record<string, (seed: number) => string> = {
  // Odd seeds get hanging ears, even ones upright ears. The patch over the eye is left out when
  // the seed divides by three; with six furs, that is the case for the first and fourth fur.
  dog: (seed) =>
    portrait(
      seed,
      (fur, mark) =>
        path("M512 96c92 0 140 66 140 150 0 92-60 160-140 160s-140-68-140-160c0-84 48-150 140-150z", fur) +
        (seed % 3 ? path("M562 108c60 20 90 74 90 138 0 30-8 56-20 78-50-10-80-60-80-110 0-40 4-76 10-106z", mark) : "") +
        (seed % 2
          ? path("M404 130c-60-10-110 50-106 190 40 0 84-50 98-110zM620 130c60-10 110 50 106 190-40 0-84-50-98-110z", mark)
          : path("M396 170L356 30l104 70zM628 170l40-140-104 70z", mark)) +
        path("M512 256c50 0 84 34 84 74s-36 70-84 70-84-30-84-70 34-74 84-74z", "#f6ead9") +
        eyes("#7a4a26") +
        nose +
        mouth,
    ),
  // Unlike the dog's, these ears are drawn before the head, which hides their base. The whiskers
  // come last and lie over the muzzle.
  cat: (seed) =>
    portrait(
      seed,
      (fur, mark) =>
        path("M380 200L372 44l112 70zM644 200l8-156-112 70z", fur) +
        path("M398 150l-4-70 52 34zM626 150l4-70-52 34z", colours.rose) +
        path("M512 104c96 0 150 60 150 142 0 86-66 150-150 150s-150-64-150-150c0-82 54-142 150-142z", fur) +
        line("M512 112v60M472 118l8 46M552 118l-8 46", mark, 14) +
        path("M512 276c40 0 66 24 66 56s-30 56-66 56-66-24-66-56 26-56 66-56z", "#fbf3e8") +
        eyes(seed % 2 ? "#7fae4f" : "#e0a93c") +
        nose +
        mouth +
        line("M440 320l-96-14M440 338l-92 14M584 320l96-14M584 338l92 14", colours.ink, 3, `opacity=".6"`),
    ),
};
