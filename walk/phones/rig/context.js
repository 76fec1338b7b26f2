/** Only the bundler knows `require.context`: here it becomes a call that reads the folder. */
module.exports = ({ template, types }) => {
  const call = template.expression('globalThis.outside.filesIn(require, __dirname, ...GIVEN)')
  return {
    visitor: {
      CallExpression(path) {
        if (path.get('callee').matchesPattern('require.context'))
          path.replaceWith(call({ GIVEN: types.arrayExpression(path.node.arguments) }))
      },
    },
  }
}
