// Only browsers need this: there a click can follow after the finger has been lifted.
export {};
