/*
 * Shows the standings of a free-for-all battle and, if the first in the list has rank 1,
 * celebrates that player beside them. Init sorts the players and fills the plates, OnShow hides
 * the button and the champion's name plate, and the first OnShowOver starts WholeAnimation. That
 * routine triggers each step on the plates and waits until they report its end. Once the ranks are
 * out it activates the teleport object, whose callbacks bring in the champion's figure and then
 * its winning pose. finishBattleEvent must be set before Init.
 */
using System.Collections;
using System.Numerics;
using Engine;
using Plate = ZarnGame.Client.MultiPlayerBattleResultPopup_Player;

namespace ZarnGame.Client;

/// <summary>The result of a free-for-all battle: a plate per player, ranks revealed from last to first, then the champion.</summary>
[ResultOf(EGameMode.MultiPlayer_FFA_AI, EGameMode.MultiPlayer_FFA_Connect)]
public class MultiPlayerBattleResultPopup : BattleResultPopup
{
    [Part] public Text headline = null!;
    [Part] public List<Plate> onePlayerPanels = [];
    [Part] public RectTransform objAllPlayersArea = null!;
    [Part] public Transform anchorMiddle = null!;
    [Part] public Transform anchorRight = null!;
    [Part] public SceneObject OkButtonMulti = null!;
    [Part] public Animator areaLeftChampion = null!;
    [Part] public Transform characterPopulatePlace = null!;
    [Part] public Transform confettiPlace = null!;
    [Part] public TeleportCall teleportCallback = null!;
    [Part] public CanvasGroup LeftChampionPlateCanvas = null!;
    [Part] public Text txtLeftChampionName = null!;
    [Part] public Image imgLeftChampionBottom = null!;

    /// <summary>Pedestals by player index.</summary>
    public List<Sprite> spriteForCharacterBottom = [];

    /// <summary>
    /// Null while nobody has won; then the left area, the teleport and the figure are all left out.
    /// </summary>
    [NotCopied] private PlayerBase? champion;
    [NotCopied] private RigBattleCharacter? championCharacter;
    [NotCopied] private bool hasStarted;

    public override void Init(ClientBattleControllerBase controller, GameOverDA? gameOverDA)
    {
        InitCommon(controller, gameOverDA);
        // Lets a popup that is initialised again play its animation once more.
        hasStarted = false;
        SetPlayerListAndLeftChampion(controller.dataModel);
        teleportCallback.onTriggerCallback = LeftChampion_OnTrigger;
        teleportCallback.onFinishCallback = LeftChampion_OnFinish;
    }

    public override void OnShow()
    {
        base.OnShow();
        OkButtonMulti.Active = teleportCallback.Object.Active = false;
        LeftChampionPlateCanvas.Alpha = 0;
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        // Also called when the arena alert above it closes.
        if (hasStarted) return;
        hasStarted = true;
        runningCoroutines.Add(StartRoutine(WholeAnimation()));
    }

    public override void OnHide()
    {
        base.OnHide();
        // The figure and the confetti are created during the animation, so they are removed here,
        // or another showing would add a second set.
        characterPopulatePlace.RemoveAllChilds();
        confettiPlace.RemoveAllChilds();
    }

    /// <summary>This popup has no rolling rows; its own animation starts when it is shown.</summary>
    public override void StartAnim() { }

    public override void OnPress_SmartphonePrev()
    {
        // The back key works only once the OK button is visible, so it can't cut the animation
        // short.
        if (OkButtonMulti.ActiveInHierarchy) OnClick_BackToMenu();
    }

    private void SetPlayerListAndLeftChampion(BattleModel model)
    {
        // Players without a rating change are left out. Equal ranks are ordered by more life, then
        // by lower index: ranks 4, -1, -1, -1 with lives 0, 3100, 2210, 950 give the order 3100,
        // 2210, 950, 0.
        var ranked = (
            from player in model.players
            let change = finishBattleEvent.EloChangeOf(player.info.playerAccountId)
            where change is not null
            orderby change.rank, player.currentLife descending, player.playerIndex
            select (Player: player, Change: change)).ToList();
        foreach (var (index, plate) in onePlayerPanels.Index())
        {
            // With three ranked players the fourth plate is switched off, and WholeAnimation then
            // passes over it.
            plate.Object.Active = index < ranked.Count;
            if (index < ranked.Count) plate.SetData(ranked[index].Player, ranked[index].Change);
        }

        // Somebody who leaves early sees players without a rank in front of the list: they are still fighting.
        headline.Content = Localizer.GetLocalization("BattleResultText", ranked.Exists(static row => row.Change.rank < 1) ? "StandingsSoFar" : "Standings");
        // The sort is ascending, so rank 1 stands in front only if nobody has a rank below 1. A
        // single player still fighting is enough to leave the champion null.
        champion = ranked is [{ Change.rank: 1 } first, ..] ? first.Player : null;
        areaLeftChampion.Object.Active = champion is not null;
        // Without a champion the list takes the middle. The zero position below puts it exactly on
        // its new anchor.
        objAllPlayersArea.SetParent(champion is null ? anchorMiddle : anchorRight, keepWorldPlace: false);
        objAllPlayersArea.AnchoredPosition = Vector2.Zero;
        if (champion is null) return;
        txtLeftChampionName.Content = Text.Escape(champion.info.playerAccountName);
        // The remainder wraps around: with four pedestals, player index 5 gets pedestal 1. The
        // list needs at least one sprite, since a remainder by 0 throws.
        imgLeftChampionBottom.Sprite = spriteForCharacterBottom[champion.playerIndex % spriteForCharacterBottom.Count];
    }

    private IEnumerator WholeAnimation()
    {
        // Only visible plates take part, because the waits below need a report from each plate in
        // this list.
        var plates = onePlayerPanels.FindAll(static plate => plate.Object.Active);
        if (champion is not null) areaLeftChampion.SetTrigger("Play");
        yield return Play(plates, Plate.ANIMATION_ENTER);
        yield return Play(plates, Plate.ANIMATION_SHOW_MONEY);
        // The highest number goes first, so 4, 3, 2, 1 ends with the winner. Players who share a
        // rank are revealed together, and a rank of -1 comes after all the real places.
        foreach (var rank in plates.GroupBy(static plate => plate.Rank).OrderByDescending(static rank => rank.Key))
        {
            foreach (var plate in rank) plate.PlayRankAnimation();
            // PlayRankAnimation picks one of two triggers, but the wait is for show_rank in both
            // cases. Both clips must therefore report that name at their end, or the routine stops
            // here.
            yield return Wait.Until(() => rank.All(static plate => plate.HasFinished(Plate.ANIMATION_SHOW_RANK)));
        }
        // Not waited for: the champion arrives while the plates show their rewards.
        teleportCallback.Object.Active = champion is not null;
        yield return Play(plates, Plate.ANIMATION_SHOW_REWARD);
        OkButtonMulti.Active = true;
    }

    private static IEnumerator Play(List<Plate> plates, string animation)
    {
        // PlayAnimation forgets the last report, so an old one can't end the wait. With no plates
        // the wait is over at once.
        foreach (var plate in plates) plate.PlayAnimation(animation);
        yield return Wait.Until(() => plates.TrueForAll(plate => plate.HasFinished(animation)));
    }

    private void LeftChampion_OnTrigger()
    {
        // The champion can't be null here, since the teleport object is activated only for one.
        championCharacter = ScreenFigure.Create(champion!, characterPopulatePlace, getNowCanvasOrder());
        LeftChampionPlateCanvas.Alpha = 1;
        CreateWinnerEffect(confettiPlace);
    }

    private void LeftChampion_OnFinish()
    {
        areaLeftChampion.SetTrigger("Play2");
        if (championCharacter != null) championCharacter.animator!.SetTrigger("Win");
    }
}
