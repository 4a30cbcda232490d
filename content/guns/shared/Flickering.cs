namespace Vornic.Content;

/// <summary>Another bolt every moment.</summary>
public sealed class Flickering : Component
{
    const float Moment = .045f;
    const int Bolts = 5;
    public uint Color;
    float left;

    protected override void OnUpdate()
    {
        if ((left -= BaseScene.GetDtTime()) > 0)
            return;
        left = Moment;
        Get<SpriteView>()!.Sprite = Sprites.Find($"Bolt/{Color:x6}{Chance.Looks.Range(0, Bolts)}");
        Node.LocalScale = new(1, Chance.Looks.Range(0, 2) * 2 - 1, 1);
    }
}
