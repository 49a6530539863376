// Jest loads this empty module wherever code imports a `.css` file.
module.exports = {}
