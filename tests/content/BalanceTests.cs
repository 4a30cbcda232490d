using Vornic.Tools;

namespace Vornic.Tests;

public class BalanceTests
{
    [Fact]
    public void TheTablesAreWhatTheScriptWrites() => Assert.Empty(Balance.Stale(TemplateHelper.Folder));
}
