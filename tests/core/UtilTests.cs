/*
 * Checks that packed text comes back unchanged and that a copied record keeps its own values.
 */
namespace Vornic.Tests;

public class UtilTests
{
    [Fact]
    public void TextsArePackedAndRecordsCopiedWhole()
    {
        string text = string.Concat(Enumerable.Repeat("你好 Zoë ", 50));
        string packed = GZipUtils.Compress(text);
        Assert.True(packed.Length < text.Length);
        Assert.Equal(text, GZipUtils.Decompress(packed));
        var item = new ItemDTO(7, 2, 0) { paramStr1 = "a" };
        var copy = ReflectionUtil.DeepCopyByReflection(item);
        // Set after copying, so the copy must still say 2.
        item.num = 3;
        Assert.Equal((7, 2, "a"), (copy.itemId, copy.num, copy.paramStr1));
    }
}
