/** The campaigns have so many pictures that their keys are shorter than their folder's name. */
exports.keyOf = (folder, name) => `${folder.replace('module_project_page', 'module_Project')}_${name}`;
