export { AllCard } from './tab/AllCard';
