export * from './accents';
export * from './colors';
export * from './tokens';
export * from './use-role-accent';
