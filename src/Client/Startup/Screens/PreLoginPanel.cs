using Engine;

namespace ZarnGame.Client;

/// <summary>Shown while the start-up runs.</summary>
public class PreLoginPanel : UIPanelBase
{
    [Part] public SceneObject loadingText = null!;
    [Part] public Text txtVersion = null!;
    [Part] public Text progressTxt = null!;
    [Part] public Image logoIcon = null!;
    [Part] private readonly StartProgress bar = null!;

    /// <summary>Reads or draws the panel's large pictures on workers, so that the frame that shows it doesn't.</summary>
    public static Task PreparePictures(string language) =>
        Task.WhenAll(new[] { "Sprite/Start/Sky", GameLogo.PathOf(language) }.Select(static name => Worker.Run(() => GameSprites.Get(name).Texture.Image)));

    public override void OnShow()
    {
        txtVersion.Content = GameLogo.VersionText;
        loadingText.Active = true;
        ClearProgress();
        LoadLogo();
    }

    public void LoadLogo() => logoIcon.Sprite = GameLogo.Of(GameLanguage.GetOrSetLanguage_InPlayerPref());

    /// <summary>Counts downloads.</summary>
    public void SetProgress(int done, int total)
    {
        progressTxt.Content = $"{done}/{total}";
        SetShare((float)done / total);
    }

    /// <param name="share">From 0 to 1.</param>
    public void SetShare(float share) => bar.Share = share;

    public void ClearProgress()
    {
        progressTxt.Content = "";
        bar.Share = 0;
    }
}
