/*
 * Copies a template and checks that a component's reference to a child node leads to the copy's
 * own child.
 */
namespace Vornic.Tests;

public class NodeTests
{
    [Fact]
    public void ACopyPointsIntoItself()
    {
        using var host = new Host();
        var template = Templates.Build(() => { var n = new Node("a"); var b = new Node("b", n); n.Add<Slider>(s => s.Knob = b); return n; });
        var copy = template.Copy();
        Assert.Same(copy.Find("b"), copy.Get<Slider>()!.Knob);
    }
}
