const { createTransformer } = require('babel-jest')

/** Compiles as ever, without blanks and comments, and has each module note its size in `weights` when it runs. */
exports.createTransformer = options => {
  const babel = createTransformer({ ...options, minified: true, comments: false })
  return {
    ...babel,
    process(...file) {
      const [code] = babel.process(...file).code.split('\n//# sourceMappingURL')
      return { code: `${code}\n;(globalThis.weights ??= {})[__filename] = ${Buffer.byteLength(code)}` }
    },
  }
}
