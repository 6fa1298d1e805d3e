/** Stands for a font file, which is the number of an asset in a phone's bundle. */
module.exports = 1;
