// On phones a touch is over when the finger has been lifted.
export {};
