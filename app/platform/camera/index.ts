export * from './CodeCamera';
export * from './codeInPhoto';
