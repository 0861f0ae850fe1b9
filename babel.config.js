module.exports = api => {
  api.cache(true)
  return { presets: ['babel-preset-expo'], env: { test: { plugins: [requireImports] } } }
}

/** Unit tests run without a bundler, so what the app loads on demand is required there. */
function requireImports({ template }) {
  const required = template.expression('Promise.resolve().then(() => require(PATH))')
  return {
    visitor: {
      CallExpression(path) {
        if (path.get('callee').isImport()) path.replaceWith(required({ PATH: path.node.arguments[0] }))
      },
    },
  }
}
