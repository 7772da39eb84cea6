Console.Error.WriteLine("usage: Workbench VERB");
return 2;
