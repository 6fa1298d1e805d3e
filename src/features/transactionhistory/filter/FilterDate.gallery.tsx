/*
 * Shows `FilterDate` with a start date and an empty end date, and keeps typed text in local state.
 */
import { useState } from 'react';
import { FilterDate } from './FilterDate';

const Range = () => {
  const [inputs, setInputs] = useState({ fromDate: '1404/01/15', toDate: '' });
  return <FilterDate inputs={inputs} onChangeText={(name, text) => setInputs({ ...inputs, [name]: text })} />;
};

export const states = { 'half filled': Range };
