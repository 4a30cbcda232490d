namespace Vornic.Content;

/// <summary>Plays a piece of music whenever its node is shown.</summary>
public sealed class SceneMusic : Component
{
    public string Piece = "Bgm_menu";
    public float Volume = .55f;

    protected override void OnEnable()
    {
        if (AudioManager.instance.IsAlive())
            AudioManager.instance.PlayBgMusic(Piece, Volume);
    }
}
