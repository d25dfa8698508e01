import { Text } from "react-native";

/** The page with which `npm run speed` compares the app. */
export const AppRoot = () => <Text role="main">Morvik</Text>;
