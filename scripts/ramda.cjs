// All that the renderer of HTML takes from ramda. By its own way it would bring the whole library along.
module.exports = { pick: require("ramda/src/pick"), omit: require("ramda/src/omit") };
