namespace Vornic;

public class BaseUi : View
{
    public UIInfo m_UIInfo = new();
    public virtual void TouchClose() { }
}
