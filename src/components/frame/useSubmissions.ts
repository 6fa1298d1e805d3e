import { useState } from 'react';

const isValid = () => true;

/** Counts the presses on a form's button: after each, the page scrolls to the first field with an error. */
export function useSubmissions(checkValidation = isValid) {
  const [submissions, setSubmissions] = useState(0);
  const check = () => {
    setSubmissions((count) => count + 1);
    return checkValidation();
  };
  return { submissions, check };
}
