const family = '@mdi/js'

/**
 * The family of icons has 7,000 drawings in one module, and the bundler drops no unused export. This step of Babel
 * writes each drawing that a file names into that file, so that the module itself is never loaded.
 */
module.exports = ({ types }) => {
  function inline(place, name) {
    const drawing = require(family)[name]
    if (typeof drawing !== 'string')
      throw place.buildCodeFrameError(`Expected the name of an icon of ${family}, as in mdi.mdiBellOutline.`)
    place.replaceWith(types.stringLiteral(drawing))
  }

  return {
    visitor: {
      Program(program) {
        for (const statement of program.get('body')) {
          if (!statement.isImportDeclaration() || statement.node.source.value !== family) continue
          for (const { local, imported } of statement.node.specifiers)
            for (const use of program.scope.getBinding(local.name).referencePaths)
              if (imported) inline(use, imported.name)
              else inline(use.parentPath, use.parent.computed ? undefined : use.parent.property?.name)
          statement.remove()
        }
      },
    },
  }
}
