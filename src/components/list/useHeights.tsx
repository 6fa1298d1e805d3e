import type { FlatListProps } from 'react-native';
import type { Entry } from './sections';

type Measuring<Row> = Pick<FlatListProps<Entry<Row>>, 'getItemLayout' | 'CellRendererComponent'>;

const NONE = {};

/** Phones tell a list by themselves where its rows lie. */
export const useHeights = <Row,>(): Measuring<Row> => NONE;
