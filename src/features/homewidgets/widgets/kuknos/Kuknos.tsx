export const Kuknos = () => null;
