export { CustomerDefinition } from './wizard/CustomerDefinition';
