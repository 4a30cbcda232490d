using System.Reflection;
using Xunit.v3;

[assembly: Vornic.Tests.NoFaults]

namespace Vornic.Tests;

/// <summary>The engine catches what a callback throws and goes on. Every test fails by it all the same, unless it is marked <see cref="FaultsAttribute"/>.</summary>
sealed class NoFaultsAttribute : BeforeAfterTestAttribute
{
    static Exception? first;

    static NoFaultsAttribute() => Guard.Faulted += fault => first ??= fault;

    public override void After(MethodInfo methodUnderTest, IXunitTest test)
    {
        var fault = Interlocked.Exchange(ref first, null);
        if (fault != null && !methodUnderTest.IsDefined(typeof(FaultsAttribute)))
            Assert.Fail($"A callback failed: {fault}");
    }
}

/// <summary>On a test that makes a callback fail on purpose.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class FaultsAttribute : Attribute;
