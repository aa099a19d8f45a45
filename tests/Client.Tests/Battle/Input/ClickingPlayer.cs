using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>
/// Plays seat 0 with the pointer only. It casts each card that it holds once, presses Escape at every step and in every
/// popup, and lets the time run out in some of them.
/// </summary>
/// <param name="cards">The ids in its deck.</param>
internal sealed partial class ClickingPlayer(HeadlessHost host, ClientBattleControllerBase battle, List<int> cards)
{
    private const int MostFramesOfACast = 60 * 60;

    /// <summary>Popups and cards have come to rest after this many seconds.</summary>
    private const double Settles = 0.35;

    private static readonly string[] WayButtons = ["btnUp", "btnDown", "btnLeft", "btnRight"];

    /// <summary>Ids that were tried in this turn, with or without a target.</summary>
    private readonly HashSet<int> tried = [];
    private int preparedTurn = -1;
    private int questions;

    public HashSet<int> CastCards { get; } = [];

    public bool HasCastSkill { get; private set; }

    private BattleInputPanel1 Panel => OverlapUIManager.Instance.GetPanel<BattleInputPanel1>();

    private BattleInputExecutorBase Seat => battle.playerInputs[0];

    private PlayerBase Self => Seat.ownPlayer;

    private bool IsOver => battle.runtimeModel.modelState == EBattleModelState.Finish;

    private bool IsAsked => battle.runtimeModel is { modelState: EBattleModelState.AcceptInputAction, currentPlayerIndex: 0 }
        && battle.displayActionQueue.Count + battle.playerInputActionQueue.Count == 0 && Panel.currentState is KestrandeActionState;

    /// <summary>A card that was not cast yet is still in the deck, so others must make room for it.</summary>
    private bool WaitsForDraw => cards.Except(CastCards).Except(Self.cardControl.hands.Values.Select(static card => card.cardBaseExcel!.id)).Any();

    public void PlayToTheEnd() => PlayUntil(() => false);

    public void PlayUntil(Func<bool> isDone)
    {
        var (inputs, lastInputAt) = (0, 0);
        for (var frames = 0; !IsOver && !isDone(); frames++)
        {
            if (battle.pastPIAQueue.Count != inputs)
            {
                inputs = battle.pastPIAQueue.Count;
                lastInputAt = frames;
            }
            if (frames - lastInputAt > MostFramesOfACast)
            {
                Assert.Fail($"The battle stands still in turn {battle.runtimeModel.turnCount}: {battle.dataModel.modelState}, "
                    + $"seat {battle.dataModel.currentPlayerIndex} after {battle.pastPIAQueue.Last()}, under {OverlapUIManager.Instance.GetTopUI()}");
            }
            if (IsAsked) Act();
            else if (frames % 10 == 0) AnswerQuestion();
            host.Step();
        }
    }

    private void Act()
    {
        var turn = battle.runtimeModel.turnCount;
        if (preparedTurn != turn)
        {
            preparedTurn = turn;
            tried.Clear();
            if (Prepare()) return;
        }
        WaitForHand();
        if (!IsAsked) return;
        if (Self.GetAbleToControlChar() && Widgets().FirstOrDefault(IsUntried) is { } widget)
        {
            tried.Add(widget.card!.cardBaseExcel!.id);
            Cast(widget);
        }
        else if (turn % 3 != 0 && Self.GetAbleToControlChar() && Widgets().ToList() is { Count: > 0 } held)
            RunOutOfTime(held[turn % held.Count], steps: turn % 3);
        else
        {
            host.Click("btnDiceMain");
            host.WaitUntil(() => !IsAsked, "the throw");
        }
    }

    private bool IsUntried(BattleCardBehaviourBase widget) => widget.card!.cardBaseExcel!.id is var id && !tried.Contains(id)
        && (widget is BattleActiveSkillCard ? !HasCastSkill : !CastCards.Contains(id) || WaitsForDraw);

    /// <summary>The skill comes first, so that every other cast has to work after its cut-in.</summary>
    private IEnumerable<BattleCardBehaviourBase> Widgets()
    {
        var hand = Panel.handPanelV3;
        if (hand.activeSkillCard.ShouldShow()) yield return hand.activeSkillCard;
        foreach (var widget in hand.currentHandCards.Values.Where(widget => Panel.WhyNotPlayable(widget.card!) is null)) yield return widget;
    }

    /// <summary>Waits until no card of the hand moves.</summary>
    private void WaitForHand()
    {
        List<Vector3> before = [];
        for (var look = 0; look < 40; look++)
        {
            List<Vector3> now = [.. Widgets().Select(static widget => widget.Transform.Position)];
            if (look > 0 && now.SequenceEqual(before)) return;
            before = now;
            host.Wait(0.25);
        }
        Assert.Fail("The hand never comes to rest");
    }

    /// <summary>Presses Escape in the open question, then answers it or, every other time, lets the battle answer.</summary>
    private void AnswerQuestion()
    {
        if (FindAnswer() is null) return;
        host.Wait(Settles);
        // At a fork, Escape would open the options.
        if (OverlapUIManager.Instance.currentPopup is not null) host.PressBack();
        host.Wait(Settles);
        if (FindAnswer() is not { } button) return;
        if (questions++ % 2 == 0) host.Click(button);
        else battle.ActForPlayers();
        host.WaitUntil(() => button == null || !button.ActiveInHierarchy, $"{button.Path} has gone");
    }

    private SceneObject? FindAnswer() => battle.runtimeModel.modelState is EBattleModelState.Running ? null : OverlapUIManager.Instance.currentPopup switch
    {
        BattleBlessSelectPanel { IsOpen: true, btnConfirm.interactable: true } blessings => blessings.btnConfirm.Object,
        BattleWonderBuildPanel { IsOpen: true } wonders => host.Find(wonders.isInChoosingPanel ? "btnNo" : "btnStay"),
        DiscardPanel { IsOpen: true } discard when discard.cards_parent.Object.GetComponentInChildren<BattleCard>() is { } card => card.Object,
        _ => Seat.controllerState == EBattleModelState.AcceptDirectionAction && WayButtons.FirstOrDefault(host.IsShown) is { } way ? host.Find(way) : null,
    };
}
