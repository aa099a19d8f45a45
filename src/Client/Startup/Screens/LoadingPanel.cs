using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>A picture and a tip for the time between two screens. Set <see cref="showTime"/> and <see cref="Callback"/> before showing it.</summary>
public class LoadingPanel : UIPanelBase
{
    private const string HeroFolder = "Sprite/VsChar/";

    [Part] public Image background = null!;
    [Part] public Image logoIcon = null!;
    [Part] public Text tipContent = null!;
    public bool isTutorialLoading;
    public float showTime;

    /// <summary>Called once, when the time has passed.</summary>
    public Action? Callback;

    /// <summary>Off: the panel stays when its time has passed.</summary>
    public bool autoClose = true;

    [Part] private readonly Image hero = null!;

    public void Tutorial_Initial(float time, Action? callback, bool closeOnTimeout)
    {
        showTime = time;
        Callback = callback;
        autoClose = closeOnTimeout;
        isTutorialLoading = true;
    }

    public override void OnShow()
    {
        logoIcon.Sprite = GameLogo.Of(Localizer.LanguageName);
        if (!IsShow) ChoosePictures();
        StopAllRoutines();
        StartRoutine(WaitShowTime());
        Screens.Hide(nameof(NewPlayerDataBarPanel));
        Screens.Hide(nameof(PortraitAndLevelBar));
    }

    public void OnClick_NextTip() => tipContent.Content = WaitingTips.DrawOtherThan(tipContent.Content);

    /// <summary>A panel that is hidden early calls nobody back: its caller's flow has been replaced by another.</summary>
    protected override void ForgetCaller()
    {
        StopAllRoutines();
        Callback = null;
        autoClose = true;
        isTutorialLoading = false;
    }

    private void ChoosePictures()
    {
        background.Sprite = StaticDataGetter.LoadLoadingPage($"LoadingBg{(isTutorialLoading ? RandomGenerator.nextInt(3, 9) : RandomGenerator.nextInt(1, 3))}");
        List<string> heroes = [.. GameSprites.Catalog.NamesIn(HeroFolder)];
        hero.Sprite = GameSprites.Get(HeroFolder + heroes[RandomGenerator.nextInt(0, heroes.Count)]);
        OnClick_NextTip();
    }

    private IEnumerator WaitShowTime()
    {
        yield return Wait.Seconds(showTime);
        var callback = Callback;
        Callback = null;
        isTutorialLoading = false;
        if (autoClose) Screens.HidePanel<LoadingPanel>(callback);
        else callback?.Invoke();
    }
}
