using Tests;

return args is ["play", var folder] ? PlayingProcess.Run(folder) : 0;
