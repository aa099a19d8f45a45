/*
 * Drives a client through an online battle by clicking what is on its screen. Search asks for a
 * match, PlayUntil alternates between clicks and frames until a condition holds, and LeaveResult
 * goes back to the lobby. The properties look up the client's state afresh through player.Read, so
 * they follow a battle that is replaced or gone.
 */
using Engine;
using Morvia.Game.EntityData;

namespace ZarnGame;

/// <summary>A real client in an online battle, played with the mouse: it throws, takes any fork, and declines to build.</summary>
public sealed class Fighter(TestPlayer player)
{
    /// <summary>Without an input.</summary>
    private const int MostFrames = 60 * 60 * 5;
    private const int FramesBetweenClicks = 20;

    /// <summary>
    /// The order is the priority: the first of these that is shown gets the click, so a fork that
    /// offers up and left is taken upwards.
    /// </summary>
    private static readonly string[] Answers = ["btnUp", "btnDown", "btnLeft", "btnRight", "btnNo"];

    public TestPlayer Player => player;

    public ClientBattleControllerBase? Battle => player.Read(static () => ClientBattleControllerBase.Instance);

    public BattleResultPopup? Result => player.Read(static () => OverlapUIManager.Instance.currentPopup as BattleResultPopup);

    /// <summary>
    /// The popup exists before its button can be used, and a party's result has a button of its
    /// own.
    /// </summary>
    public bool SeesResult => Result is { } result && (result is MultiPlayerBattleResultPopup party ? party.OkButtonMulti : result.OKBtn).ActiveInHierarchy;

    /// <summary>
    /// It takes both the battle and the player's own input to be ready; the turn alone isn't
    /// enough.
    /// </summary>
    public bool IsAsked =>
        Battle is { } battle && battle.GetSelfPlayerBase() is { playerIndex: var seat } && battle.runtimeModel.currentPlayerIndex == seat
        && battle.runtimeModel.modelState == EBattleModelState.AcceptInputAction
        && battle.playerInputs[seat].controllerState == EBattleModelState.AcceptInputAction;

    /// <summary>The seconds that the result gives for the battle.</summary>
    public double TimeShown => TimeSpan.ParseExact(Result!.totalTimeText!.GetComponent<Text>()!.Content, @"mm\:ss", null).TotalSeconds;

    /// <summary>
    /// Is 0 as long as there is no battle, so "Turn &gt; 0" also waits for the match.
    /// </summary>
    public int Turn => Battle?.runtimeModel.turnCount ?? 0;

    /// <summary>Where everybody stands and what they have, to compare with another copy of the battle.</summary>
    public static string StateOf(BattleModel model) => $"turn {model.turnCount}: " + string.Join("; ", model.players.Select(static player =>
        $"{player.currentLife} life, {player.currentMana} mana at {player.currentSlot?.x},{player.currentSlot?.y}, {player.cardControl.hands.Count} cards"));

    /// <summary>Lets all play until the condition holds.</summary>
    public static void PlayUntil(Func<bool> condition, params Fighter[] fighters)
    {
        var (inputs, frames) = (0, 0);
        while (!condition())
        {
            var battle = fighters[0].Battle;
            var now = battle?.pastPIAQueue.Count ?? 0;
            // Each new input sets the count back to 0. Without one it grows by 20 a round, so the
            // limit of 18000 is reached after 900 rounds.
            frames = now == inputs ? frames + FramesBetweenClicks : 0;
            inputs = now;
            Assert.True(frames < MostFrames, $"The battle stands still in turn {battle?.runtimeModel.turnCount}, state {battle?.runtimeModel.modelState}");
            foreach (var fighter in fighters) fighter.Act();
            // Time is advanced through the first fighter's host, whose battle is also the one
            // watched for a standstill.
            fighters[0].Player.Host.Step(FramesBetweenClicks);
        }
    }

    /// <summary>
    /// Sends the request and returns at once, without waiting for a rival. The free-for-all needs a
    /// Night deck and its own key.
    /// </summary>
    public Fighter Search(EGameMode mode = EGameMode.PvP)
    {
        var data = player.Data;
        player.Do(() => (mode == EGameMode.MultiPlayer_FFA_Connect
            ? new StartMatchmakingRequestAndResponseHandler(data.GetFirstDeckByType(EDeckType.Night).Key, mode, [$"{data.ffaMainData!.key}"])
            : new StartMatchmakingRequestAndResponseHandler(data.playerDeck!.Keys.First(), mode)).Send());
        return this;
    }

    /// <summary>Opens the lobby, which leads a player who is still in a room back into it.</summary>
    public void ResumeAfterLogin() => player.Do(static () => AfterLoginAction.LoadMainPanelAction(ConnectionController.Instance));

    public void LeaveResult()
    {
        player.Host.PressBack();
        player.Host.WaitUntil(static () => OverlapUIManager.Instance.currentPanel is MainPanel { IsShow: true }, "the lobby is back");
        var isDimmed = player.Read(static () =>
            OverlapUIManager.Instance is { currentPopup: null } screens && screens.FindLoaded(nameof(BlackPanel)) is BlackPanel { IsShow: true });
        Assert.False(isDimmed, "The lobby comes back in the dark");
        // The gains are applied after the lobby appears, and a next battle should not start before
        // that.
        player.Host.WaitUntil(static () => PendingBattleGains.Instance is { HasRewards: false, NextELO: null }, "the lobby has taken the gains");
        player.WaitForAnswers();
    }

    private void Act()
    {
        var host = player.Host;
        // Nothing is clicked while requests are held back or once a result is up.
        if (player.Read(static () => ConnectionController.Instance.HeldRequests.IsHolding) || Result != null) return;
        if (Answers.FirstOrDefault(host.IsShown) is { } answer) host.Click(HeadlessHost.MiddleOf(host.Find(answer)));
        else if (IsAsked && host.IsShown("btnDiceMain")) host.Click(HeadlessHost.MiddleOf(host.Find("btnDiceMain")));
    }
}
