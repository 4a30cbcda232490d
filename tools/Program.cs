using Vornic;
using Vornic.Tools;

// The engine logs errors and goes on, but a tool that met one must fail.
int errors = 0;
Log.LineWritten += (kind, _) => errors += kind == "error" ? 1 : 0;

var tools = new RootCommand("Checks, pictures and measurements for those who make the game.");
foreach (var (tool, _) in AttributedMethods.Find<ToolAttribute>(typeof(Program).Assembly))
    tools.Add(tool.CreateDelegate<Func<Command>>()());
int result = CommandLine.Run(tools, args.Length > 0 ? args : ["--help"]);
if (errors > 0)
    Console.WriteLine(errors == 1 ? "1 error was logged." : $"{errors} errors were logged.");
return errors > 0 ? 1 : result;
