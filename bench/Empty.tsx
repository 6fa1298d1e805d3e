import { Text } from 'react-native';

/** An app of a single text, built like ours. Measuring it shows what the libraries cost by themselves. */
export const App = () => <Text>تاورو</Text>;
