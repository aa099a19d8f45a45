/*
 * Runs the two-player intro as a chain of callbacks. InitPlayerData hands each panel OnLifeCounted
 * and OnSideChosen; ShowFinish starts the life count, and each callback moves on only when both
 * panels are done. Finish then uncovers the board and triggers the closing animation. The Play
 * routine of the base class ends once ClosePopup is called, be it by a clip event or a double
 * click.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

public enum PreBattleMapType
{
    Normal = 0,
    Mission = 1,
    SingleMode = 2,
    GuidEvent = 3,
}

/// <summary>The versus screen of two players: they clash, their life counts up, and a spinning card shows who moves first.</summary>
public partial class PreBattlePopupNew : PreBattlePopupBase, IClickHandler
{
    private const float DoubleClickTime = 0.3f;

    [Part] public Text arenaStyleNameText = null!;
    [Part] public Text arenaNameText = null!;

    /// <summary>The local player, then the opponent.</summary>
    [Part] public List<PreBattlePopupSinglePlayer> playerList = [];
    [Part] public RectTransform rectLightBallStartPosition = null!;
    public float delayTimeThenClose = 1.5f;

    [NotCopied] private PreBattleMapType battleType;
    [NotCopied] private bool hasShowChooseSide;
    [NotCopied] private bool clickToClose;
    /// <summary>
    /// Starts well below zero so that a first click right at clock time 0 isn't taken for a second
    /// one.
    /// </summary>
    [NotCopied] private double prevClickTime = -10;

    public override void InitPlayerData(BattleCharacter character, bool isSelf, bool isFirst)
    {
        var side = isSelf ? 0 : 1;
        characterDic[side] = character;
        playerList[side].InitPlayerData(character, isFirst, OnLifeCounted, OnSideChosen);
    }

    public override void FadeIn()
    {
        // Relies on SetArena having stored the battle type.
        Animator!.SetTrigger(battleType == PreBattleMapType.Mission ? "FadeInTutorial" : "FadeIn");
        clickToClose = true;
    }

    /// <summary>Outside arena battles a double click skips the intro.</summary>
    public void OnPointerClick(PointerEvent e)
    {
        if (battleType == PreBattleMapType.Normal || !clickToClose) return;
        // After a click at 5.0, one at 5.2 closes the intro, while one at 5.5 only counts as a new
        // first click.
        if (Clock.GameTime - prevClickTime > DoubleClickTime)
        {
            prevClickTime = Clock.GameTime;
            return;
        }
        clickToClose = false;
        ClosePopup();
    }

    public override void OnHide()
    {
        // The base stops all routines, so a Finish still waiting is dropped too.
        base.OnHide();
        hasShowChooseSide = clickToClose = false;
    }

    public override void OnHideAnimationOverGai()
    {
        foreach (var panel in playerList) panel.ResetPos();
        base.OnHideAnimationOverGai();
    }

    public Vector2 GetLightBallPos() => Transform.InverseTransformPoint(rectLightBallStartPosition.Position).AsVector2();

    /// <summary>Clip event: both players have arrived.</summary>
    public void ShowFinish()
    {
        foreach (var panel in playerList) panel.StartFade();
    }

    private void OnLifeCounted()
    {
        // The panel that ends first finds the other unfinished and returns; the flag keeps later
        // calls from starting the side choice again.
        if (hasShowChooseSide || !playerList.TrueForAll(static panel => panel.FadeFinishBool)) return;
        hasShowChooseSide = true;
        foreach (var panel in playerList) panel.StartChooseSideAnim();
        AudioManager.Instance.PlaySound("PreBattleChooseSide");
    }

    private void OnSideChosen()
    {
        // Both panels report here, and the wait before closing starts once neither is still
        // animating.
        if (playerList.TrueForAll(static panel => panel.ChooseSideAnimFinish)) StartRoutine(Finish());
    }

    private IEnumerator Finish()
    {
        yield return Wait.Seconds(delayTimeThenClose);
        foreach (var panel in playerList) panel.SetChooseCardDisactive();
        ShowBackdrops(false);
        Animator!.SetTrigger("PerformFinish");
        AudioManager.Instance.PlaySound("PreBattleFinish");
    }
}
