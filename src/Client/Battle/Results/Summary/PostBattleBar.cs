/*
 * Plays the scene before a result in steps that hand over to each other. Init chooses the sides
 * and resets the figures, then the show callbacks create the heroes and start Perform, which rolls
 * the numbers, lets the heroes act and calls Finish. A click calls Finish too, at any point after
 * the opening animation. Finish triggers the closing animation, whose end hides the bar and starts
 * the owner's result. The flag clickToClose ties this together: it is true only from the end of
 * the opening until the first Finish.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Stands between a battle of two players and its result: life rolls down, one hero cheers and the other grieves.
/// It is a child of its result popup, whose animation it starts when it has gone.
/// </summary>
public partial class PostBattleBar : UIBarBase, IClickHandler
{
    private const int MostPlayers = 2;

    [Part] public Transform populateLeftCharPlace = null!;
    [Part] public Transform populateRightCharPlace = null!;
    [Part] public Text leftNameText = null!;
    [Part] public Text rightNameText = null!;
    [Part] public UI_ScrollingNumber leftMoney = null!;
    [Part] public UI_ScrollingNumber rightMoney = null!;
    [Part] public UI_ScrollingNumber singleModePlayerPoint = null!;
    [Part] public Animator animForWinLoseIcon = null!;
    [Part] public Animator leftInfoAnim = null!;
    [Part] public Animator rightInfoAnim = null!;

    /// <summary>Shown only in the single-battle event.</summary>
    public List<SceneObject> objectThatNeedCloseWhenNormal = [];

    /// <summary>Hidden in the single-battle event, where life doesn't count.</summary>
    public List<SceneObject> lifeObjects = [];
    /// <summary>
    /// Seconds that the numbers roll, and also the wait before the heroes act, so both stay in
    /// step.
    /// </summary>
    public float MoneyAnimTime = 1;
    /// <summary>
    /// The share of its animation after which a hero counts as done; at 0.9 the bar closes before
    /// the last tenth has played.
    /// </summary>
    public float TimeToPerformFinishInRatio = 0.9f;
    public float CharAnimSpeed = 1;

    /// <summary>
    /// Players whose heroes haven't reached that share yet; Perform waits until it is empty.
    /// </summary>
    [NotCopied] private readonly HashSet<PlayerBase> stillActing = [];
    [NotCopied] private BattleResultPopup owner = null!;
    [NotCopied] private PlayerBase leftPlayerBase = null!;
    [NotCopied] private PlayerBase rightPlayerBase = null!;
    [NotCopied] private BattleModel savedBattleModel = null!;
    [NotCopied] private RigBattleCharacter? leftChar;
    [NotCopied] private RigBattleCharacter? rightChar;
    [NotCopied] private int winnerRace;
    [NotCopied] private bool isSingleMode;
    [NotCopied] private bool clickToClose;

    /// <summary>False for battles of three or more players and for spectators, who have neither won nor lost. Their result comes at once.</summary>
    [field: NotCopied]
    public bool SHOW_POST_BATTLE_BAR { get; private set; }

    public void Init(ClientBattleControllerBase controller, GameOverDA? gameOverDa, BattleResultPopup resultPopup)
    {
        SwitchOff();
        owner = resultPopup;
        savedBattleModel = controller.dataModel;
        winnerRace = gameOverDa?.winnerRace ?? -1;
        cheatMode = clickToClose = false;
        isSingleMode = controller.battleSetting.gameMode == EGameMode.PvAISpecialSingleMode;
        var players = savedBattleModel.players;
        SHOW_POST_BATTLE_BAR = players.Count <= MostPlayers && !controller.IsSpectated;
        leftPlayerBase = players.FindLast(player => StandsLeft(controller, player)) ?? players[0];
        // If the model has only one player, both sides show that one, so neither side is null.
        rightPlayerBase = players.FindLast(player => player != leftPlayerBase) ?? leftPlayerBase;

        foreach (var part in objectThatNeedCloseWhenNormal) part.Active = isSingleMode;
        foreach (var part in lifeObjects) part.Active = !isSingleMode;
        leftNameText.Content = Text.Escape(leftPlayerBase.info.playerAccountName);
        rightNameText.Content = Text.Escape(rightPlayerBase.info.playerAccountName);
        // Rolling starts from the maximum, so Perform can count down to the life that is left.
        leftMoney.SetNumberForce(leftPlayerBase.info.maxLife);
        rightMoney.SetNumberForce(rightPlayerBase.info.maxLife);
        singleModePlayerPoint.SetNumberForce(0);
    }

    /// <summary>
    /// The result as the left player sees it, who need not be the local one: if race 1 wins and
    /// race 0 stands left, it is Lose.
    /// </summary>
    public EBattleResultForUI GetBattleResult_toShow() => leftPlayerBase.ResultFor(winnerRace);

    public override void OnShow() => animForWinLoseIcon.Object.Active = false;

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        // The figures take the bar's canvas order at this moment, so ShowPostBar sets that order
        // before it calls Show.
        leftChar = ScreenFigure.Create(leftPlayerBase, populateLeftCharPlace, getNowCanvasOrder());
        rightChar = ScreenFigure.Create(rightPlayerBase, populateRightCharPlace, getNowCanvasOrder());
    }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        clickToClose = true;
        runningCoroutines.Add(StartRoutine(Perform()));
    }

    public override void OnHideAnimationOverGai()
    {
        base.OnHideAnimationOverGai();
        // The only way from the bar to the result's animation, for a click as well as for a scene
        // played to its end.
        owner.StartAnim();
    }

    public void OnPointerClick(PointerEvent e) => Finish();

    /// <summary>Clip event at the end of the closing animation.</summary>
    public void CloseSelf() => Hide();

    /// <summary>
    /// Without UseSelfAsLeftSideUI the even race stands left, so of races 0 and 1 it is 0.
    /// Otherwise a forced player key goes before the check for self by index.
    /// </summary>
    private static bool StandsLeft(ClientBattleControllerBase controller, PlayerBase player) =>
        !controller.UseSelfAsLeftSideUI ? player.info.belongRace % 2 == 0
        : controller.forcePlayerKey != "" ? player.info.playerAccountId == controller.forcePlayerKey
        : controller.IsSelf(player.playerIndex);

    private IEnumerator Perform()
    {
        // The event rolls up the sum of the left player's points from 0; a player without score
        // points stays at 0.
        if (isSingleMode) Roll(singleModePlayerPoint, savedBattleModel.GetScorePoints(leftPlayerBase.playerIndex)?.Sum(static rule => rule.points) ?? 0);
        else
        {
            Roll(leftMoney, leftPlayerBase.currentLife);
            Roll(rightMoney, rightPlayerBase.currentLife);
        }
        yield return Wait.Seconds(MoneyAnimTime);
        // A click during the roll has already started the closing animation, so heroes and emblem
        // must not begin any more.
        if (!clickToClose) yield break;

        if (!isSingleMode)
        {
            leftInfoAnim.SetTrigger("SlowScale");
            rightInfoAnim.SetTrigger("SlowScale");
        }
        // A click may have ended an earlier scene while heroes were still acting; their entries
        // would keep the wait below from ending.
        stillActing.Clear();
        Act(leftChar, leftPlayerBase);
        Act(rightChar, rightPlayerBase);
        ShowEmblem();
        // Passes at once if there are no figures. After a click in the meantime, the Finish below
        // does nothing.
        yield return Wait.Until(() => stillActing.Count == 0);
        Finish();
    }

    private void Roll(UI_ScrollingNumber counter, long target)
    {
        counter.SetAnimationTime(MoneyAnimTime, 0);
        counter.SetNumber(target, shouldJump: true);
    }

    private void Act(RigBattleCharacter? figure, PlayerBase player)
    {
        // A missing figure isn't entered in stillActing, because nothing would ever remove it.
        if (figure == null) return;
        stillActing.Add(player);
        figure.eventReciever!.OnUpdate = share =>
        {
            if (share >= TimeToPerformFinishInRatio) stillActing.Remove(player);
        };
        // In the event the computer's hero grieves whatever the winner. Elsewhere only Lose
        // grieves, so in a draw with winnerRace -1 both heroes get the Win trigger.
        var hasLost = isSingleMode ? player.info.isAI : player.ResultFor(winnerRace) == EBattleResultForUI.Lose;
        figure.animator!.Speed = CharAnimSpeed;
        figure.animator.SetTrigger(hasLost ? "Lose" : "Win");
    }

    private void ShowEmblem()
    {
        var result = GetBattleResult_toShow();
        animForWinLoseIcon.Object.Active = true;
        // The trigger is built from the enum's name, such as DrawStart, so renaming a value needs
        // the same change in the animator.
        animForWinLoseIcon.SetTrigger(isSingleMode ? "SingleBattleUse" : $"{result}Start");
        // A draw sounds like a victory, and so does each outcome of the event.
        AudioManager.Instance.PlaySound(!isSingleMode && result == EBattleResultForUI.Lose ? "defeat" : "victory");
    }

    private void Finish()
    {
        // Lets only the first call through, so a click and the end of Perform can't trigger the
        // closing twice.
        if (!clickToClose) return;
        clickToClose = false;
        // The emblem is still off if the click came while the numbers were rolling.
        if (animForWinLoseIcon.Object.Active) animForWinLoseIcon.SetTrigger("End");
        Animator!.SetTrigger($"{GetBattleResult_toShow()}");
    }
}
