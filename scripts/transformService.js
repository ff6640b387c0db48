const ts = require('typescript');

/** Lets jest read the service, whose modules Node runs as they are. */
module.exports = {
  process(source, fileName) {
    const { outputText } = ts.transpileModule(source, {
      fileName,
      compilerOptions: {
        module: ts.ModuleKind.CommonJS,
        target: ts.ScriptTarget.ES2023,
        esModuleInterop: true,
        inlineSourceMap: true,
      },
    });
    return { code: outputText.replaceAll('import.meta.dirname', '__dirname') };
  },
};
