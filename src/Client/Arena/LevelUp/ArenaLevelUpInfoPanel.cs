/*
 * Opens through Open, which hands over the data and then shows the popup; OnShowAnimationStart
 * starts either Sweep or Present as the one running routine. Both paths, and the skip button, end
 * in FinishFirstMovement, which shows the buttons and the shop offer. From there the player can
 * look one arena ahead or leave, and leaving runs the callback. popupState records how far this
 * has gone.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Presents a newly reached arena and unlocks its cards one by one. The first time it sweeps across the whole ladder before that.</summary>
public partial class ArenaLevelUpInfoPanel : UIPopupBase
{
    private const EArenaType Ladder = EArenaType.Standard;
    private const float UnlockInterval = 0.12f;

    /// <summary>As many tiles as a wide window shows; the others are unlocked with the last of these.</summary>
    private const int AnimatedTiles = 12;

    [Part] private Image sky = null!;
    [Part] private SceneObject arenaInfoTransform = null!;
    [Part] private ArenaHeading heading = null!;
    [Part] private ArenaMapView map = null!;
    [Part] private ArenaUnlockRow unlockCardPanel = null!;
    [Part] private LevelUpEventShopInArenaInfoPanel levelUpEventShopPanel = null!;
    [Part] private SceneObject OKButton = null!;
    [Part] private SceneObject skipButton = null!;
    [Part] private SceneObject nextButton = null!;
    /// <summary>
    /// The arena on display. It starts equal to originLv, the arena just reached, and is one higher
    /// after the next button.
    /// </summary>
    [NotCopied] private int showArenaLevel;
    [NotCopied] private int originLv;
    [NotCopied] private bool sweeps;
    [NotCopied] private Action? Callback;
    /// <summary>
    /// The only routine of steps. Run stops the old one first, so two never work on the same tiles.
    /// </summary>
    [NotCopied] private Routine? running;

    /// <summary>The values of <see cref="UIPopupBase.popupState"/>, which lessons ask for.</summary>
    private enum Stage
    {
        Initialised,
        Shown,
        Presented,
        MovingOn,
        MayBeLeft,
    }

    public override bool AutoHideByBlackBackground => false;

    /// <param name="callback">Runs when the popup has been left.</param>
    public static void Open(int level, Action? callback, bool sweeps = false)
    {
        // The data has to be there before the popup shows, because OnShowAnimationStart already
        // reads the level and sweeps.
        Screens.GetPopup<ArenaLevelUpInfoPanel>().InitData(level, callback, sweeps);
        Screens.PopupDirectly<ArenaLevelUpInfoPanel>();
    }

    public void InitData(int originLv, Action? callback, bool sweeps = false)
    {
        showArenaLevel = originLv;
        this.originLv = originLv;
        Callback = callback;
        this.sweeps = sweeps;
        popupState = (int)Stage.Initialised;
        // The music stays off while the popup is open; OnClick_BackButton starts the main music
        // again.
        AudioManager.Instance.PlayEmptyMusic();
    }

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        AudioManager.Instance.PlaySound(SoundEvent.ChestEnter);
        OKButton.Active = false;
        nextButton.Active = false;
        skipButton.Active = true;
        levelUpEventShopPanel.Object.Active = false;
        sky.Sprite = Ladder.SkyOf(originLv);
        Run(sweeps ? Sweep() : Present());
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        // The player may skip before the show animation is over. The state is then already
        // Presented (2), and the maximum keeps it from falling back to Shown (1).
        popupState = Math.Max(popupState, (int)Stage.Shown);
    }

    public override void OnPress_SmartphonePrev()
    {
        // While the steps run, back only skips them; it takes another press to leave.
        if (skipButton.Active) OnClick_SkipButton();
        else OnClick_BackButton();
    }

    public void OnClick_BackButton()
    {
        Screens.ClosePopupDirectly<ArenaLevelUpInfoPanel>(Callback);
        AudioManager.Instance.PlayMainMusic();
    }

    public void OnClick_SkipButton()
    {
        running?.Stop();
        // An inactive arena view means the sweep was still flying, so the level hasn't been built
        // yet. During Present it is already there, and building it again would be wasted work.
        if (!arenaInfoTransform.Active) ShowLevel(from: 0);
        FinishFirstMovement();
    }

    /// <summary>A look at the arena after this one, whose cards are still locked. The new arena's offer stays beside it.</summary>
    public void OnClick_NextButton()
    {
        // Can't pass the top of the ladder: FinishFirstMovement shows the button only below the
        // highest level, and the next line hides it after one use.
        showArenaLevel = showArenaLevel + 1;
        nextButton.Active = false;
        popupState = (int)Stage.MovingOn;
        unlockCardPanel.Object.Active = false;
        ShowLevel(from: 1);
        SetCanQuit();
    }

    public void SetCanQuit()
    {
        // OnClick_NextButton calls this in the same press, so MovingOn lasts only while ShowLevel
        // runs.
        popupState = (int)Stage.MayBeLeft;
        OKButton.Active = true;
    }

    /// <summary>The tile of a wonder, for lessons to point at; <c>null</c> if the level doesn't unlock it.</summary>
    public CardInUnlockCardPanelPrefab? FindWonderTile(WonderExcelEntity wonder) =>
        unlockCardPanel.Tiles.FirstOrDefault(tile => tile.GetWonderData() == wonder);

    protected override void ForgetCaller() => running?.Stop();

    private void Run(IEnumerator steps)
    {
        running?.Stop();
        running = StartRoutine(steps);
    }

    private IEnumerator Present()
    {
        ShowLevel(from: 0);
        AudioManager.Instance.PlaySound(SoundEvent.ChestFirstOpen);
        foreach (var tile in unlockCardPanel.Tiles) tile.ShowLock();
        yield return Wait.Seconds(0.6f);
        // With 12 or more tiles the whole presentation takes about 0.6 + 12 × 0.12 + 0.3 = 2.34
        // seconds; fewer tiles shorten it.
        foreach (var tile in unlockCardPanel.Tiles.Take(AnimatedTiles))
        {
            tile.ShowUnlockAnimation();
            yield return Wait.Seconds(UnlockInterval);
        }
        yield return Wait.Seconds(0.3f);
        FinishFirstMovement();
    }

    private void ShowLevel(int from)
    {
        // The strip and the arena view are shown in turn, and OnClick_SkipButton tells from the
        // latter which one is on.
        allMapListTrans.Object.Active = false;
        arenaInfoTransform.Active = true;
        sky.Sprite = Ladder.SkyOf(showArenaLevel);
        heading.Show(Ladder, showArenaLevel);
        // Gets both levels, since after the next button the row shows arena 6, say, while the
        // player has reached only 5.
        unlockCardPanel.Show(Ladder, showArenaLevel, canClick: true, originLv);
        map.Show(Ladder, showArenaLevel, from);
    }

    private void FinishFirstMovement()
    {
        // Runs over all tiles, which covers those past AnimatedTiles and those a skip has cut off
        // before their turn.
        foreach (var tile in unlockCardPanel.Tiles) tile.SkipUnlock();
        skipButton.Active = false;
        OKButton.Active = true;
        popupState = (int)Stage.Presented;
        nextButton.Active = showArenaLevel < ArenaExcelManager.Instance.GetMaxLv(Ladder);
        levelUpEventShopPanel.ShowShopOf(showArenaLevel);
    }
}
