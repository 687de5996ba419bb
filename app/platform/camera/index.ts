export * from './CodeCamera';
