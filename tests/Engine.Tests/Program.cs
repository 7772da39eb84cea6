using Engine.Tests.Storage;

return args is ["write-preferences", var folder] ? PreferencesWriter.Run(folder) : 0;
