using System.Reflection;
using Xunit.v3;

[assembly: Vornic.Tests.NoFaults]

namespace Vornic.Tests;

/// <summary>Fails a test when a callback has thrown, which the engine only logs. Tests with a <see cref="FaultsAttribute"/> are exempt.</summary>
sealed class NoFaultsAttribute : BeforeAfterTestAttribute
{
    static Exception? first;

    static NoFaultsAttribute() => ExceptionGuard.ExceptionReported += fault => first ??= fault;

    public override void After(MethodInfo methodUnderTest, IXunitTest test)
    {
        Host.Current?.Dispose(); // a fault at the end of the host is this test's too
        var fault = Interlocked.Exchange(ref first, null);
        if (fault != null && !methodUnderTest.IsDefined(typeof(FaultsAttribute)))
            Assert.Fail($"A callback failed: {fault}");
    }
}

/// <summary>On a test in which a callback throws on purpose.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class FaultsAttribute : Attribute;
