using Vornic.Tools;

// The engine logs what goes wrong and carries on; a tool must not call that success.
int errors = 0;
Log.Written += (kind, _) => errors += kind == "error" ? 1 : 0;
int result = Run();
if (errors > 0) Console.WriteLine($"{errors} errors were logged.");
return errors > 0 ? 1 : result;

int Run()
{
switch (args.FirstOrDefault())
{
    case "check": return Check.Run("content/tables", assets: args.ElementAtOrDefault(1) != "tables");
    case "balance": return Balance.Run("content/tables");
    case "bench": Bench.Run(args[1..]); return 0;
    case "gallery": return Gallery.Run(args[1..]);
    case "screens": return Screens.Run(args[1..]);
    case "sounds": return SoundSheet.Run(args.ElementAtOrDefault(1) ?? "pictures/sounds", args.ElementAtOrDefault(2) ?? "");
    case "pilot": return Pilot.Run(args[1..]);
    case "film": return FightPictures.Run(args[1..]);
    default:
        Console.WriteLine("Say what to do: check, balance, bench, pilot, film, gallery, screens, sounds [folder] [part of a name]");
        return 1;
}
}
