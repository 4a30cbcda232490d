using Vornic.Tools;

namespace Vornic.Tests;

public class BalanceTests
{
    [Fact]
    public void TheLevelTablesAreWhatTheScriptWrites()
    {
        var folder = Directory.CreateTempSubdirectory("vornic-balance");
        try
        {
            Balance.Run(TemplateHelper.Folder, folder.FullName);
            Assert.NotEmpty(folder.GetFiles());
            foreach (var written in folder.GetFiles())
                Assert.Equal(File.ReadAllLines(written.FullName), File.ReadAllLines(Path.Combine(TemplateHelper.Folder, written.Name)));
        }
        finally
        {
            folder.Delete(true);
        }
    }
}
