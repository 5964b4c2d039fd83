/** Stands for rows that this build has no view for. */
export const EmptyView = () => null;
