namespace Vornic;

/// <summary>The owned amount of items. Progress follows it up and down. The condition is [type, item or kind of item, amount].</summary>
[AsksForTips(3087, 3088, 3089, Places = 2)]
public abstract class OwnedFilter : BaseFilter
{
    /// <summary>The items whose amounts are added for the condition. Texts name the first one.</summary>
    protected abstract IEnumerable<ItemItem> Items(float[] condition);

    public override bool Filter(float[] condition) => GetDefault(condition) >= condition[2];

    public override double GetDefault(float[] condition) => Items(condition).Sum(item => GameItemFactory.GetInstance().GetItem(item.id));

    protected override double Progress(float[] condition, double cur, double amount) => GetDefault(condition);

    string Named(int id, float[] condition, object amount) =>
        Tip(id, Items(condition).FirstOrDefault() is { } item ? TemplateHelper.GetNameInText(item.id) : "", amount);

    public override string GetUnfinishTips(float[] condition) => Named(3087, condition, condition[2]);

    public override string GetTinyUnfinishTips(float[] condition) => Named(3088, condition, condition[2]);

    public override string GetMiddleUnfinishTips(float[] condition) => Named(3089, condition, condition[2]);

    public override string GetLeftTips(float[] condition) => Named(3087, condition, condition[2] - GetDefault(condition));
}

public class CurItemNumFilter : OwnedFilter
{
    protected override IEnumerable<ItemItem> Items(float[] condition) =>
        [TemplateHelper.ItemData.Get((int)condition[1]) ?? throw new BussinessException(1, $"A condition asks for item {condition[1]}, which isn't there.")];
}

public class CurItemNumByTypeFilter : OwnedFilter
{
    protected override IEnumerable<ItemItem> Items(float[] condition) => TemplateHelper.ItemTypeMapData.GetValueOrDefault((int)condition[1]) ?? [];
}
