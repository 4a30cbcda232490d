namespace Vornic.Content;

/// <summary>Plays a piece of music from the moment its scene stands.</summary>
public sealed class SceneMusic : Component
{
    public string Piece = "Bgm_menu";
    public float Volume = .55f;

    protected override void OnStart()
    {
        if (AudioManager.instance.IsAlive())
            AudioManager.instance.PlayBgMusic(Piece, Volume);
    }
}
