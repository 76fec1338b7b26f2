/** Node loads no modules late inside a test: `import('./Fees')` becomes a promise of the same module. */
module.exports = ({ template }) => {
  const promise = template.expression('Promise.resolve().then(() => require(FILE))')
  return {
    visitor: {
      Import({ parentPath }) {
        parentPath.replaceWith(promise({ FILE: parentPath.node.arguments[0] }))
      },
    },
  }
}
