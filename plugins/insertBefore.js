/** Adds code to a generated source file. Throws when a new version of the file has no such line to put it before. */
module.exports = (source, line, code) => {
  if (source.includes(code)) return source;
  const changed = source.replace(line, () => `${code}\n${line}`);
  if (changed === source)
    throw new Error(`The generated project has no "${line.trim()}": find a new place for "${code.trim()}".`);
  return changed;
};
