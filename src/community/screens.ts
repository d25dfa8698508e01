export { default as VUV } from "./notices/VUV";
export { default as Quiz } from "./quiz/Quiz";
export { default as MorvikWspiera } from "./support/MorvikWspiera";
