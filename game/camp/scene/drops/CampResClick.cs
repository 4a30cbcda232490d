namespace Vornic;

/// <summary>Calls back when a finger touches a widget or slides onto it.</summary>
public sealed class CampResClick : Component
{
    [NotCopied]
    public Action? RespondClick;

    protected override void OnCreate() => Node.Add<TouchEvents>().Entered += _ => RespondClick?.Invoke();
}
