export const GoalWidget = () => null;
