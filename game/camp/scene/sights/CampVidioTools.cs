namespace Vornic;

/// <summary>A film: the pictures "Name/0", "Name/1" and so on, repeated for as long as its sound lasts.</summary>
public sealed record FilmClip(string Name, int Pictures, float PicturesASecond, float Seconds, string Sound);

/// <summary>The cinema's screen. While it is shown it plays one film after another, drawn at random.</summary>
public sealed class CampVidioTools : Component
{
    public SpriteView m_VideoPlayer = null!;
    public SoundSource MAudioSource = null!;

    /// <summary>Makes the light of the cinema's screen flicker.</summary>
    public Animator MAnimator = null!;
    public FilmClip[] m_Clip = [];

    FilmClip? m_Playing;
    float m_CurTime;
    int m_Picture;
    bool m_Paused;

    public void StartMovie() => Node.Active = MAnimator.Enabled = true;

    public void EndMovie() => Node.Active = MAnimator.Enabled = false;

    public void PauseMovie()
    {
        m_Paused = true;
        MAudioSource.Pause();
    }

    public void ResumeMovie()
    {
        m_Paused = false;
        MAudioSource.Resume();
    }

    public void SetVolum(float volume) => MAudioSource.Volume = volume * AudioManager.Instance.audioVolumn;

    protected override void OnDisable() => (m_Playing, m_Paused) = (null, false);

    protected override void OnUpdate()
    {
        if (m_Paused)
            return;
        if (m_Playing == null || (m_CurTime += Time.Delta) >= m_Playing.Seconds)
            StartMovieImp();
        int picture = (int)(m_CurTime * m_Playing!.PicturesASecond) % m_Playing.Pictures;
        if (picture == m_Picture)
            return;
        m_Picture = picture;
        m_VideoPlayer.Sprite = Sprites.Find($"{m_Playing.Name}/{picture}");
    }

    void StartMovieImp()
    {
        (m_Playing, m_CurTime, m_Picture) = (m_Clip[GameRandom.Cosmetic.Range(0, m_Clip.Length)], 0, -1);
        MAudioSource.Clip = Sounds.Find(m_Playing.Sound);
        MAudioSource.Play();
    }
}
