import { Overpass_300Light } from "@expo-google-fonts/overpass/300Light";
import { Overpass_400Regular } from "@expo-google-fonts/overpass/400Regular";
import { Overpass_400Regular_Italic } from "@expo-google-fonts/overpass/400Regular_Italic";
import { Overpass_600SemiBold } from "@expo-google-fonts/overpass/600SemiBold";
import { Overpass_700Bold } from "@expo-google-fonts/overpass/700Bold";

/** The families that styles name, for `useFonts`. */
export const fonts = {
  overpassthin: Overpass_300Light,
  overpasslight: Overpass_300Light,
  overpassregular: Overpass_400Regular,
  overpassitalic: Overpass_400Regular_Italic,
  overpasssemibold: Overpass_600SemiBold,
  overpassbold: Overpass_700Bold,
  monospace: Overpass_400Regular,
};
