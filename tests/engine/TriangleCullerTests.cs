namespace Vornic.Tests;

public sealed class TriangleCullerTests
{
    [Theory]
    [InlineData(0, 0, 1, false, true)]
    [InlineData(0, 0, 1, true, false)] // seen from behind
    [InlineData(3, 0, 1, false, false)] // beside the view
    [InlineData(0, -3, 1, false, false)] // below it
    [InlineData(-20, -20, 100, false, true)] // all its corners are outside, but it covers the view
    public void ATriangleIsDrawnWhereSomeOfItsFrontIsInView(float x, float y, float side, bool turned, bool drawn)
    {
        Vector3[] corners = [new(x, y, 0), new(x + side, y, 0), new(x, y + side, 0)];
        var mesh = new Mesh { Vertices = [.. corners.Select(corner => new Vertex { Position = corner })], Indices = turned ? [0, 2, 1] : [0, 1, 2] };
        Assert.Equal(drawn, !new TriangleCuller(mesh).FindVisibleTriangles(Matrix4x4.Identity).IsEmpty);
    }
}
