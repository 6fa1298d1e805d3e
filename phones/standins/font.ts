/** In a phone's bundle a font file is the number of an asset. */
module.exports = 1;
