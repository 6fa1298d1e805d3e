/**
 * Renders nothing, whatever the state of the store may be.
 */
export const GoalWidget = () => null;
