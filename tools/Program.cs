using Vornic.Tools;

switch (args.FirstOrDefault())
{
    case "check": return Check.Run("content/tables", assets: args.ElementAtOrDefault(1) != "tables");
    case "balance": return Balance.Run("content/tables");
    case "bench": Bench.Run(args[1..]); return 0;
    case "gallery": return Gallery.Run(args[1..]);
    case "screens": return Screens.Run(args[1..]);
    case "sounds": return SoundSheet.Run(args.ElementAtOrDefault(1) ?? "pictures/sounds", args.ElementAtOrDefault(2) ?? "");
    case "pilot": return Pilot.Run(args[1..]);
    case "film": return Film.Run(args[1..]);
    default:
        Console.WriteLine("Say what to do: check, balance, bench, pilot, film, gallery, screens, sounds [folder] [part of a name]");
        return 1;
}
